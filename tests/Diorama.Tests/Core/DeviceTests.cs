/*
 * Checks by the result of Device.OpenUrl that http and https addresses are accepted, in capitals
 * too, and that other schemes, bare paths and empty text are refused.
 */
using Testing;

namespace Diorama.Tests.Core;

public sealed class DeviceTests
{
    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("HTTP://example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("", false)]
    public void Only_web_pages_are_opened(string url, bool isOpened)
    {
        using var session = Headless.Start();
        Assert.Equal(isOpened, Device.OpenUrl(url));
    }
}
