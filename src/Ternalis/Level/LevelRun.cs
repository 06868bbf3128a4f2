using System.Numerics;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>One attempt at a level. Use it as the owner of tweens and waits that must end with the attempt.</summary>
public sealed class LevelRun(LevelRules rules, IndentLvConfig? level = null) : IAlive
{
    public bool IsAlive { get; private set; } = true;

    public LevelRules Rules => rules;

    internal IndentLvConfig? Level => IsAlive ? level : null; // null at home and in ring levels
    internal Vector3 FindPlace { get; set; } // where the last collected object left the slot row

    // The attempt has cost a life that is still missing. Unlimited lives bought since then have filled them up, even if their time is over.
    internal bool IsPaid { get => field && Player.HpValue < Player.MAX_HP(); set; }

    internal bool HasEndedStreak { get; set; } // the last time-out ended a win streak, which bought time doesn't bring back

    internal double Age { get; set; } // seconds without pauses

    // From 1 to -1 and back once a second, for everything in the level that pulses. It rests during a pause, since a still picture costs nothing.
    internal float Beat => MathF.Cos((float)(Age % 1) * MathF.Tau);

    internal void End() => IsAlive = false;
}
