using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Says something in a box where the library for windows cannot: by the system itself, or by a program that desktops bring along.</summary>
internal static class PlainBox
{
    public static void Show(string title, string text)
    {
        if (OperatingSystem.IsWindows())
        {
            _ = MessageBox(0, text, title, 0);
            return;
        }
        (string Program, string[] Words)[] boxes =
        [
            ("osascript", ["-e", "on run words", "-e", "display alert (item 1 of words) message (item 2 of words)", "-e", "end run", title, text]),
            ("zenity", ["--error", "--no-markup", "--title", title, "--text", text]),
            ("kdialog", ["--title", title, "--error", text]),
            ("xmessage", ["-center", "-title", title, text]),
        ];
        _ = Array.Exists(boxes, static box => IsShown(box.Program, box.Words));
    }

    private static bool IsShown(string program, string[] words)
    {
        try
        {
            using var box = Process.Start(program, words);
            box.WaitForExit();
            return true;
        }
        catch (Win32Exception) { return false; } // this desktop has another one
    }

    [DllImport("user32", CharSet = CharSet.Unicode, EntryPoint = "MessageBoxW")]
    private static extern int MessageBox(nint owner, string text, string title, uint kind);
}
