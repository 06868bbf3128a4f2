/*
 * Chooses how ParticleShape.Pick places a new particle; Point gives no offset.
 */
namespace Diorama.Drawing.Effects;

internal enum ParticleShapeKind { Point, Ball, Ring, Box }
