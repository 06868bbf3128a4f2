namespace Diorama.Ui;

public enum Look { Plain, Grey, Bright, Flash, Lit } // Lit is slightly lighter than plain, for buttons below the mouse
