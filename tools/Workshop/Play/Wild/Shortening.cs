/*
 * Replays a faulty story without one block of steps at a time, halving the block size after each
 * pass (10 steps: 5, 2, 1), until single steps were tried or the time is up.
 */
using System.Diagnostics;

namespace Workshop.Play.Wild;

/// <summary>Removes all steps from a story that are not needed to reproduce the fault.</summary>
internal static class Shortening
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(3);

    public static Story Shorten(Story story)
    {
        var time = Stopwatch.StartNew();
        for (var size = story.Steps.Count / 2; size > 0; size /= 2)
            for (var start = 0; start < story.Steps.Count && time.Elapsed < Patience;)
            {
                var without = Story.Replay(story.Seed, [.. story.Steps.Take(start), .. story.Steps.Skip(start + size)]);
                // The details may differ. After a success start stays, since the following steps
                // have moved there.
                if (without.Fault?.Rule == story.Fault!.Rule)
                    story = without;
                else
                    start += size;
            }
        return story;
    }
}
