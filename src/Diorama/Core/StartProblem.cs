namespace Diorama;

public enum StartProblem
{
    AlreadyRunning,
    NoGraphics, // no OpenGL 3.3, as in many remote sessions and virtual machines
}
