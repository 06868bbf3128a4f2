namespace Diorama.Ui;

/// <summary><see cref="Lit"/> is slightly lighter than plain, for buttons below the mouse.</summary>
public enum Look { Plain, Grey, Bright, Flash, Lit }
