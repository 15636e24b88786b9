using Game.Net;

namespace Game.Account;

// What it asks of the game server.
public sealed partial class NetPlayerLoginModule
{
    const int LongestFact = 20;

    /// <summary>Whether this device can log in without asking who is playing.</summary>
    public static bool HasStoredAccount => OwnAccount.Find() != null;

    /// <summary>What the server wants to know of the game and the device it runs on.</summary>
    public static JsonValue GetRegistLoginBasicInfo() => new()
    {
        [S.version] = Application.Version,
        [S.market_channel] = $"{MarketChannel.CurrentChannel}",
        [S.time_zone] = Machine.HoursFromUtc,
        [S.language_id] = (int)BaseAppController.DefaultLanguage,
        [S.platform] = Machine.Platform,
        [S.install_mode] = "Unknown",
        [S.build_guid] = Application.Current.Build,
        [S.udid] = ChannelController.AllowGetUDID ? ClampString(Machine.Id, LongestFact) : "None",
        [S.device_model] = ClampString(Machine.Model, LongestFact),
        [S.device_name] = FriendServer.Current == null ? ClampString(Machine.Name, LongestFact) : "None", // often it is his own name
        [S.operating_system] = ClampString(Machine.System, LongestFact),
        [S.system_memory_size] = ClampString($"{Machine.MemoryMegabytes}", LongestFact),
        [S.local_random] = GetLocalRandom(),
        [S.region_code] = ChannelController.GetCurrentRegionCode(),
    };

    public override void RequestLogin()
    {
        isAwaited = !VNetworkManager.IsConnected;
        if (isElsewhere || isAwaited)
            return;
        lastLoginRequestTime = Now;
        if (Account != null)
        {
            DLogDetail.L(() => "发送登入请求");
            var request = WithAccount(GetRegistLoginBasicInfo());
            request[S.first_time_login] = false; // if the server has lost the account, it is not to begin a new one without a word
            Send(Msg.LOGIN, request);
            isAsked = true;
        }
        else if (IsStranger)
            Register();
        else if (!Preferences.AreReadable)
            AlertView.ShowAlertViewByLocalizeKey("settings_unreadable", Quit);
        else if (OwnAccount.HasTraces)
            AskForNewAccount();
        else
            Register();
    }

    /// <summary>Asks for a new account.</summary>
    public void Register()
    {
        DLogDetail.L(() => "发送注册请求");
        var device = GetRegistLoginBasicInfo();
        waitMsgViewHelper.OpenWaitViewForMsg(Msg.LOGIN);
        Send(Msg.REGISTER, device);
        isAsked = true;
    }

    /// <summary>Logs in with the player's id on another platform. It is as good as a password.</summary>
    public void SocialLogin(SocialType socialType, string socialUserID)
    {
        DLogDetail.L(() => $"请求社交账号登入，SocialType：{socialType} SocialUserID:{Masked(socialUserID)}");
        waitMsgViewHelper.OpenWaitViewForMsg(Msg.LOGIN);
        Send(Msg.SOCIAL_LOGIN, WithAccount(WithIdentity(GetRegistLoginBasicInfo(), socialType, socialUserID)));
    }

    /// <summary>Logs in with the player's id at a store, and with the store's word for it. Some give their word alone: who he is, the server then asks them.</summary>
    public void SocialLoginWithToken(SocialType socialType, string socialUserID, string socialToken)
    {
        DLogDetail.L(() => $"请求渠道 token 登入，SocialType:{socialType} SocialUserID:{Masked(socialUserID)}");
        var request = WithIdentity(GetRegistLoginBasicInfo(), socialType, socialUserID);
        request[S.social_token] = socialToken;
        waitMsgViewHelper.OpenWaitViewForMsg(Msg.LOGIN);
        Send(Msg.SOCIAL_LOGIN_WITH_TOKEN, WithAccount(request));
    }

    /// <summary>From now on the account can also be reached through the player's id on another platform.</summary>
    /// <param name="socialToken">The platform's word, from which the server learns the id if there is none.</param>
    public void BindSocial(SocialType socialType, string socialUserID, string? socialToken = null)
    {
        DLogDetail.L(() => "请求绑定社交账号：");
        var request = WithIdentity(new(), socialType, socialUserID);
        if (socialToken != null)
            request[S.social_token] = socialToken;
        Ask<JsonValue?>(Msg.SOCIAL_BIND, [request], OnReceiveSocialBind);
    }

    public void LogOut()
    {
        DLogDetail.L(() => "发送注销请求");
        Send(Msg.LOGOUT, new JsonValue());
        VNetworkManager.OnLogOut();
    }

    /// <summary>For developers: gives the player another name, for nothing.</summary>
    public async Task ChangeNickName(string nickName)
    {
        await SendAndWaitMsgCallBack(Msg.CHANGE_NICKNAME_TEST, new() { [S.nickname] = nickName });
        DLog.L(() => "修改昵称成功");
    }

    /// <summary>For developers.</summary>
    public void Test() => Send(Msg.TEST, new JsonValue());

    /// <summary>A new day has begun for the player: asks the server to begin its counts anew.</summary>
    public void RequestDailyRefresh() => Send(Msg.DAILY_REFRESH);

    static JsonValue WithIdentity(JsonValue request, SocialType socialType, string socialUserID)
    {
        request[S.social_type] = (int)socialType;
        request[S.social_pw] = socialUserID;
        return request;
    }

    JsonValue WithAccount(JsonValue request)
    {
        if (Account is var (id, password))
            (request[S.id], request[S.ppw]) = (id, password);
        return request;
    }

    static string GetLocalRandom()
    {
        if (!LocalDBCtrl.HasKey(S.local_random))
            LocalDBCtrl.SetString(S.local_random, STool.RandomStr(8));
        return LocalDBCtrl.GetString(S.local_random);
    }

    static string ClampString(string source, int count) => source.Length > count ? source[..count] : source;

    static string Masked(string id) => id.Length > 4 ? $"{id[..2]}***" : "***";
}
