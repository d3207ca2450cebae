"""Measures the course player against the same page and clip in Chromium, in the same run."""
import os
import shutil
import statistics
import subprocess
import sys
import tempfile

ROOT = os.path.dirname(os.path.dirname(os.path.dirname(os.path.abspath(__file__))))
RUNS = 5


def measured(chromium):
    """What one start of the program and one of Chromium say, by name."""
    folder = tempfile.mkdtemp()
    backend = subprocess.Popen([f"{ROOT}/build-optimised/bin/tavello_backend", "--no-captcha"], stdout=subprocess.PIPE, text=True)
    try:
        # Without a session bus each browser would start one again and again while a video plays.
        env = dict(os.environ, TAVELLO_BACKEND=backend.stdout.readline().split()[-1], HOME=folder,
                   DBUS_SESSION_BUS_ADDRESS="disabled:")
        output = subprocess.run([f"{ROOT}/build-optimised/bin/tavello_player_bench", *chromium], env=env, check=True,
                                stdout=subprocess.PIPE, stderr=subprocess.DEVNULL, text=True, timeout=40).stdout
        return {name: float(value) for name, value in map(str.split, output.splitlines())}
    finally:
        backend.terminate()
        backend.wait()
        shutil.rmtree(folder, ignore_errors=True)


def main():
    chromium = shutil.which("chromium")
    if not chromium:
        print("Chromium isn't installed: the player's own figures alone")
    try:
        runs = [measured([chromium] if chromium else []) for _ in range(RUNS)]
    except subprocess.TimeoutExpired:
        if not chromium:
            raise
        print("Chromium doesn't answer: the player's own figures alone")
        chromium = None
        runs = [measured([]) for _ in range(RUNS)]
    median = {name: statistics.median(run[name] for run in runs) for name in runs[0]}
    for what, name in [("Player, first", "first"), ("Player, again", "again"), ("Video's start", "frame")]:
        line = f"{what:<14} {median['program_' + name]:7.0f} ms"
        if chromium:
            theirs = median["chromium_" + name]
            line += f"   Chromium {theirs:11.0f} ms   {median['program_' + name] / theirs:.2f} times (aim: 1)"
        print(line)
    print(f"{'Player, memory':<14} {median['memory_before']:7.0f} MB before, {median['memory_during']:.0f} MB open, "
          f"{median['memory_after']:.0f} MB after")


if __name__ == "__main__":
    sys.exit(main())
