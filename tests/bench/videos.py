"""Measures an instructor's library of 5,000 videos, and the upload of 2 GB into it."""
import os
import shutil
import subprocess
import sys
import tempfile

ROOT = os.path.dirname(os.path.dirname(os.path.dirname(os.path.abspath(__file__))))


def main():
    folder = tempfile.mkdtemp()
    backend = subprocess.Popen([f"{ROOT}/build-optimised/bin/tavello_backend", "--no-captcha", f"{ROOT}/tests/bench/videos.sql"],
                               stdout=subprocess.PIPE, text=True)
    try:
        env = dict(os.environ, TAVELLO_BACKEND=backend.stdout.readline().split()[-1], HOME=folder)
        output = subprocess.run([f"{ROOT}/build-optimised/bin/tavello_videos_bench"], env=env, check=True, stdout=subprocess.PIPE,
                                stderr=subprocess.DEVNULL, text=True, timeout=200).stdout
    finally:
        backend.terminate()
        backend.wait()
        shutil.rmtree(folder, ignore_errors=True)
    found = {name: float(value) for name, value in map(str.split, output.splitlines())}
    print(f"{'5,000 videos':<14} {found['first']:7.0f} ms until they are on screen, {found['again']:.0f} ms the next time (aim: 150)")
    for what, name in [("scrolled", "quiet"), ("while one goes up", "busy"), ("of a rectangle that moves alone", "display")]:
        print(f"{'':<14} {found[name + '_frames']:7.0f} frames a second {what}; 99 of 100 within {found[name + '_late']:.0f} ms")
    print(f"{'Upload, 2 GB':<14} {found['upload']:7.1f} s (aim: 17), with {found['memory']:.0f} MB more memory (aim: 20)")


if __name__ == "__main__":
    sys.exit(main())
