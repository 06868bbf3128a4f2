namespace Diorama.Net;

public sealed record WebReply(int Status, byte[] Body);
