namespace Diorama;

/// <summary>Why there can't be a game, where the player is told in his own language.</summary>
public enum StartProblem
{
    AlreadyRunning,

    /// <summary>The graphics card or its driver has no OpenGL 3.3, as in many remote sessions and virtual machines.</summary>
    NoGraphics,
}
