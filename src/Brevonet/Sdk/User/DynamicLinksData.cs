/*
 * Carries a share's texts until AppUserManager turns them into JSON.
 */
namespace VyrSDK;

public sealed class DynamicLinksData
{
    public string title = "";
    public string content = "";
    public string urlparam = "";
}
