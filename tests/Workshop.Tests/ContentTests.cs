using Workshop.Checks;

namespace Workshop.Tests;

public class ContentTests
{
    [Fact]
    public void All_that_is_named_is_there_and_all_that_is_there_is_used() => Assert.Empty(CheckCommand.Find());
}
