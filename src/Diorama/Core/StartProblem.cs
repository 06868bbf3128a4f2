namespace Diorama;

/// <summary>Reasons why the game can't start, for translated messages.</summary>
public enum StartProblem
{
    AlreadyRunning,

    /// <summary>No OpenGL 3.3, as in many remote sessions and virtual machines.</summary>
    NoGraphics,
}
