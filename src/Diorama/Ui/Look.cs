namespace Diorama.Ui;

/// <summary><see cref="Lit"/> is a button below the mouse: a little lighter than plain.</summary>
public enum Look { Plain, Grey, Bright, Flash, Lit }
