/*
 * Selects how a session is hosted; Desktop comes first, which makes it the default in AppOptions.
 */
namespace Diorama;

public enum HostKind { Desktop, Headless }
