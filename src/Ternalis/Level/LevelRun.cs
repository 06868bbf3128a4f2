using System.Numerics;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>
/// One attempt at a level, until the next restart or the return home. Use it as the owner of tweens and waits that must end with the attempt:
/// <c>tween.OwnedBy(GameControl.I.Run)</c>, <c>Routine.Run(body, GameControl.I.Run)</c>.
/// </summary>
public sealed class LevelRun(LevelRules rules, IndentLvConfig? level = null) : IAlive
{
    public bool IsAlive { get; private set; } = true;

    public LevelRules Rules => rules;

    /// <summary>Null before the first attempt.</summary>
    internal IndentLvConfig? Level => level;

    /// <summary>Position on the board where the last collected object left the slot row.</summary>
    internal Vector3 FindPlace { get; set; }

    /// <summary>True if the attempt has cost a life.</summary>
    internal bool IsPaid { get; set; }

    internal void End() => IsAlive = false;
}
