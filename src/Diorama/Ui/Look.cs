namespace Diorama.Ui;

public enum Look { Plain, Grey, Bright, Flash }
