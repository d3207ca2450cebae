/*
 * Binds the process for good by two means of the kernel: Landlock, which leaves only the reading
 * of font folders, and a seccomp filter, which makes listed system calls fail with EPERM.
 * keepToItself() tries Landlock first, because its success decides whether the filter must also
 * refuse the opening of files. The filter looks at call numbers, not at descriptors, so what was
 * opened before can still be read and written. Whatever else the process needs must therefore be
 * open before the call.
 */
#include "sandbox.h"

#include <array>
#include <cerrno>
#include <cstddef>
#include <fcntl.h>
#include <linux/audit.h>
#include <linux/filter.h>
#include <linux/landlock.h>
#include <linux/seccomp.h>
#include <sys/prctl.h>
#include <sys/syscall.h>
#include <unistd.h>

/// False where the kernel can't tell one file from another.
static bool leaveOnlyFonts()
{
    // The mask has each bit up to MAKE_SYM, 2 * 4096 - 1 = 8191, the thirteen rights of Landlock's
    // first version. A handled right is denied unless a rule grants it, and a newer bit would make
    // older kernels reject the whole set.
    const landlock_ruleset_attr everything{.handled_access_fs = 2 * LANDLOCK_ACCESS_FS_MAKE_SYM - 1};
    const int rules = int(syscall(SYS_landlock_create_ruleset, &everything, sizeof everything, 0));
    if (rules < 0)
        return false;
    for (const char *folder : {"/usr/share/fonts", "/usr/share/X11/fonts", "/usr/local/share/fonts"}) {
        // A folder that doesn't exist gives -1. Its rule is then not added, and the other folders
        // still count.
        const int place = open(folder, O_PATH | O_CLOEXEC);
        const landlock_path_beneath_attr readable{LANDLOCK_ACCESS_FS_READ_FILE | LANDLOCK_ACCESS_FS_READ_DIR, place};
        syscall(SYS_landlock_add_rule, rules, LANDLOCK_RULE_PATH_BENEATH, &readable, 0);
        close(place);
    }
    const bool left = syscall(SYS_landlock_restrict_self, rules, 0) == 0;
    close(rules);
    return left;
}

namespace {

// Refused only where Landlock isn't in force, as fonts couldn't be read otherwise.
constexpr int openings[] = {
#ifdef SYS_open
    SYS_open,
    SYS_creat,
#endif
    SYS_openat,
    SYS_openat2,
};

// Refused in either case. Some of these, such as chmod and setxattr, change files in ways that the
// rights above don't cover, and io_uring could open files without a system call that the filter
// sees.
constexpr int others[] = {
#ifdef SYS_open // older names that newer processors don't have
    SYS_unlink,
    SYS_rmdir,
    SYS_rename,
    SYS_link,
    SYS_symlink,
    SYS_mkdir,
    SYS_mknod,
    SYS_chmod,
    SYS_chown,
    SYS_lchown,
    SYS_utime,
    SYS_utimes,
    SYS_futimesat,
    SYS_fork,
    SYS_vfork,
#endif
    SYS_unlinkat,
#ifdef SYS_renameat
    SYS_renameat,
#endif
    SYS_renameat2,
    SYS_linkat,
    SYS_symlinkat,
    SYS_mkdirat,
    SYS_mknodat,
    SYS_truncate,
    SYS_fchmodat,
    SYS_fchownat,
    SYS_utimensat,
    SYS_setxattr,
    SYS_lsetxattr,
    SYS_removexattr,
    SYS_lremovexattr,
    SYS_open_by_handle_at,
    SYS_io_uring_setup,
    SYS_mount,
    SYS_umount2,
    SYS_chroot,
    SYS_pivot_root,
    SYS_unshare,
    SYS_setns,
    SYS_socket,
    SYS_socketpair,
    SYS_connect,
    SYS_bind,
    SYS_listen,
    SYS_accept,
    SYS_accept4,
    SYS_execve,
    SYS_execveat,
    SYS_ptrace,
    SYS_process_vm_readv,
    SYS_process_vm_writev,
    SYS_kill,
    SYS_tkill,
    SYS_pidfd_open,
    SYS_pidfd_getfd,
    SYS_pidfd_send_signal,
    SYS_rt_sigqueueinfo,
    SYS_rt_tgsigqueueinfo,
    SYS_shmget,
    SYS_shmat,
    SYS_msgget,
    SYS_semget,
    SYS_mq_open,
    SYS_bpf,
    SYS_perf_event_open,
    SYS_userfaultfd,
    SYS_add_key,
    SYS_request_key,
    SYS_keyctl,
};

#if defined(__x86_64__)
// Call numbers mean different calls on different processors, so the filter compares this before it
// looks at a number.
constexpr unsigned processor = AUDIT_ARCH_X86_64;
#elif defined(__aarch64__)
constexpr unsigned processor = AUDIT_ARCH_AARCH64;
#endif

constexpr sock_filter load(size_t place)
{
    return BPF_STMT(BPF_LD | BPF_W | BPF_ABS, unsigned(place));
}
constexpr sock_filter answer(unsigned what)
{
    return BPF_STMT(BPF_RET | BPF_K, what);
}

}

void keepToItself()
{
    if (prctl(PR_SET_NO_NEW_PRIVS, 1, 0, 0, 0) != 0)
        return;
    // This has to come before the filter, which may refuse the open() calls in it.
    const bool onlyFonts = leaveOnlyFonts();

    constexpr unsigned refused = SECCOMP_RET_ERRNO | EPERM;
    // With this bit openat, 257 on x86-64, becomes 0x40000101 and would match no number in the
    // lists.
    constexpr unsigned secondNames = 0x40000000; // the same calls for programs of 32 bits
    // Six fixed instructions, one at the end and two for each call. The last two numbers of a jump
    // say how many instructions to skip when it holds and when it doesn't: the right processor
    // skips the refusal, a number below secondNames does too.
    std::array<sock_filter, 7 + 2 * (std::size(openings) + std::size(others))> filter{load(offsetof(seccomp_data, arch)),
        BPF_JUMP(BPF_JMP | BPF_JEQ | BPF_K, processor, 1, 0), answer(refused), load(offsetof(seccomp_data, nr)),
        BPF_JUMP(BPF_JMP | BPF_JGE | BPF_K, secondNames, 0, 1), answer(refused)};
    size_t length = 6;
    const auto refuse = [&](int call) {
        // The call number stays loaded, so each pair only compares: a match runs into the refusal,
        // anything else skips it.
        filter[length++] = BPF_JUMP(BPF_JMP | BPF_JEQ | BPF_K, unsigned(call), 0, 1);
        filter[length++] = answer(refused);
    };
    for (const int call : others)
        refuse(call);
    for (const int call : openings) {
        if (!onlyFonts)
            refuse(call);
    }
    filter[length++] = answer(SECCOMP_RET_ALLOW);
    // Without the openings the array has unused room at its end, so the length is what was filled
    // in.
    const sock_fprog program{static_cast<unsigned short>(length), filter.data()};
    syscall(SYS_seccomp, SECCOMP_SET_MODE_FILTER, SECCOMP_FILTER_FLAG_TSYNC, &program);
}
