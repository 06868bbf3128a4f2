using System.Numerics;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>
/// One attempt at a level, from its start to the next restart or the way home. Tweens and waits that must not outlive the attempt belong to it:
/// <c>tween.OwnedBy(GameControl.I.Run)</c>, <c>Routine.Run(body, GameControl.I.Run)</c>.
/// </summary>
public sealed class LevelRun(LevelRules rules, IndentLvConfig? level = null) : IAlive
{
    public bool IsAlive { get; private set; } = true;

    public LevelRules Rules => rules;

    /// <summary>Null before the first attempt.</summary>
    internal IndentLvConfig? Level => level;

    /// <summary>Where the last find left the row: on the board.</summary>
    internal Vector3 FindPlace { get; set; }

    /// <summary>It has cost a life.</summary>
    internal bool IsPaid { get; set; }

    internal void End() => IsAlive = false;
}
