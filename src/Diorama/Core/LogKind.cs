/*
 * Sorts log messages by severity: Error and Exception go to the console even in quiet sessions.
 */
namespace Diorama;

public enum LogKind { Info, Warning, Error, Exception }
