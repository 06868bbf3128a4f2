/*
 * Decides a batch's shader, corner layout and use of textures.
 */
namespace Diorama.Drawing.Flat;

internal enum FlatKind { Panel, Plain, Picture, Text, Line, Figures }
