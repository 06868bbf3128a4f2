/*
 * Names the four sides of a rectangle; Left is the default.
 */
namespace Diorama.Ui;

public enum Edge { Left, Top, Right, Bottom }
