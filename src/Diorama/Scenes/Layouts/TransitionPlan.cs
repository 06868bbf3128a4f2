/*
 * Bundles a transition's tracks and marks with its loop flag.
 */
using Diorama.Ui;

namespace Diorama.Scenes;

internal sealed record TransitionPlan(string Name, IReadOnlyList<TrackPlan> Tracks, IReadOnlyList<TransitionMark> Marks, bool Loops);
