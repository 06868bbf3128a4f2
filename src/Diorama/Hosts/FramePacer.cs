using System.Diagnostics;
using Raylib_cs;

namespace Diorama.Hosts;

/// <summary>Starts frames at an even pace: with vertical sync if the refresh rate is the wanted one, otherwise by the clock.</summary>
internal sealed class FramePacer
{
    private const double ListeningPause = 0.004; // seconds

    // The window may have moved to a screen with another refresh rate.
    private static readonly TimeSpan ChoiceLife = TimeSpan.FromSeconds(1);

    private long _start;
    private long _chosenAt;
    private int _targetFps;
    private bool _followsScreen;

    public double Await(int targetFps, Func<bool> listen)
    {
        if (targetFps != _targetFps || Stopwatch.GetElapsedTime(_chosenAt) > ChoiceLife)
            Choose(targetFps);
        if (_start == 0)
        {
            _start = Stopwatch.GetTimestamp();
            return 1.0 / targetFps;
        }

        // With vertical sync the wait ends a little early, and the screen sets the pace.
        var length = 1.0 / targetFps * (_followsScreen ? 0.9 : 1);
        // At low frame rates, polling must not take more time than the frames.
        var pause = Math.Max(ListeningPause / 2, length / 8);
        for (var left = length - Passed(); left > 0; left = length - Passed())
        {
            // Exact waiting keeps the CPU busy, so only the last few milliseconds are waited for exactly.
            if (left > ListeningPause)
                Thread.Sleep(TimeSpan.FromSeconds(Math.Min(pause, left)));
            else
                Raylib.WaitTime(left);
            if (!listen())
                break;
        }
        var passed = Passed();
        _start = Stopwatch.GetTimestamp();
        return passed;
    }

    private double Passed() => Stopwatch.GetElapsedTime(_start).TotalSeconds;

    private void Choose(int targetFps)
    {
        (_targetFps, _chosenAt) = (targetFps, Stopwatch.GetTimestamp());
        var screen = Raylib.GetCurrentMonitor();
        // raylib crashes when it asks a screen for its rate that was just unplugged. Its width is 0 then.
        var rate = Raylib.GetMonitorWidth(screen) > 0 ? Raylib.GetMonitorRefreshRate(screen) : 0;
        _followsScreen = Math.Abs(rate - targetFps) <= 2;
        if (_followsScreen)
            Raylib.SetWindowState(ConfigFlags.VSyncHint);
        else
            Raylib.ClearWindowState(ConfigFlags.VSyncHint);
    }
}
