namespace Diorama.Drawing.Flat;

internal enum FlatKind { Panel, Picture, Text, Line, Figures }
