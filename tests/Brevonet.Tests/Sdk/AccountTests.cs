using VyrSDK;

namespace Brevonet.Tests.Sdk;

public sealed class AccountTests
{
    [Theory]
    [InlineData(1004, true)]
    [InlineData(1005, false)]
    [InlineData(1006, true)]
    [InlineData(1019, true)]
    public void A_refused_login_ends_the_server_copy_also_after_a_new_start_within_the_program(int code, bool isRefused)
    {
        using var game = new TestGame();
        VyrSDKManager.InitSDK();
        MsgDispatcher.ClearEvent();
        VyrSDKManager.InitSDK();
        ILoginProcedure.accountType = AccountType.Tourist;
        MsgDispatcher.SendMessage(GlobalEventType.HttpServerErrorCode, code, "");
        Assert.Equal(!isRefused, AppUserManager.Instance.IsUseServer);
    }

    [Fact]
    public void The_last_player_is_remembered_unless_his_file_is_damaged()
    {
        using var game = new TestGame();
        Util.SaveLoginUserInfo(Util.ResolveUserInfo("{userId=42, nickName=a=b, userId=43, phone=}")!);
        game.Restart();
        var user = Util.ReadLoginUserInfo()!;
        Assert.Equal(("42", "a=b", "", ""), (user.userId, user.nickName, user.phone, user.city));

        File.WriteAllText(game.FileOf("UserData/LoginUserInfo.txt"), "damaged");
        Assert.Null(Util.ReadLoginUserInfo());
    }
}
