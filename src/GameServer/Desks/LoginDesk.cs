using System.Globalization;
using System.Net;
using GameServer.Accounts;

namespace GameServer.Desks;

/// <summary>Lets players in: new ones, known ones, and those who are known elsewhere. However they come, the answer is that of a login.</summary>
sealed class LoginDesk : Desk
{
    /// <summary>What a player's device tells about itself.</summary>
    static readonly string[] Device =
    [
        S.market_channel, S.time_zone, S.language_id, S.platform, S.install_mode, S.build_guid, S.udid, S.device_model, S.device_name,
        S.operating_system, S.system_memory_size, S.local_random, S.region_code,
    ];

    /// <summary>The note of when a player has last come from another time zone, in seconds since 1970.</summary>
    const string MovedAt = "moved_at";

    readonly NewcomerLimit newcomers = new();

    public WeChat? WeChat { get; set; }

    public override void Init()
    {
        RegisterHandler(Msg.REGISTER, (conn, request) => Try(conn, request, Register));
        RegisterHandler(Msg.LOGIN, (conn, request) => Try(conn, request, LogIn));
        RegisterHandler(Msg.SOCIAL_LOGIN, (conn, request) => Try(conn, request, LogInFromElsewhere));
        RegisterHandler(Msg.SOCIAL_LOGIN_WITH_TOKEN, (conn, request) =>
        {
            if (CodeIn(request) is { } code)
                LogInWithCode(conn, request!, code);
            else
                Try(conn, request, LogInWithToken);
        });
        RegisterHandler(Msg.LOGOUT, conn => Accounts.LogOut(PlayerOf(conn)));
        Answer(Msg.SOCIAL_BIND, Bind);
    }

    void Register(BaseConn conn, JsonValue request) => Register(conn, request, default);

    void Register(BaseConn conn, JsonValue request, Identity identity)
    {
        if (conn is not TCPConn && !newcomers.Allows(PlaceOf(conn)))
            throw new InvalidOperationException("Too many new accounts come from there.");
        var data = Resources.Read("1Data/PLAYER_DATA", JsonValue.Parse);
        var now = JsonValue.From(Time.Date.UtcDateTime);
        (data[S.register_date], data["daily_refresh_date"]) = (now, now);
        data[S.nickname] = $"Tanker{Chance.Between(1000, 9999)}";
        if (MinorsDesk.AsksForAge(request))
            data[S.antiadi_level] = (int)UserType.Unknown;
        var password = Passwords.Draw();
        var id = Accounts.Store.Add(data, Passwords.Hash(password), identity);
        Enter(conn, request, Accounts.Store.Find(id)!, password);
    }

    /// <summary>
    /// A player of whom the server knows nothing begins anew: his game keeps the number, and would never get in. Some games want to ask him first.
    /// </summary>
    void LogIn(BaseConn conn, JsonValue request)
    {
        if (Accounts.Store.Find(IdOf(request)) is not { } account)
            if (request[S.first_time_login]?.Content is false)
                Refuse(conn, LoginErrorCode.PIM_AccountUnknown);
            else
                Register(conn, request);
        else if (Passwords.Fits(PasswordOf(request), account.Password))
            Enter(conn, request, account, PasswordOf(request));
        else
            Refuse(conn, account.HasIdentity ? LoginErrorCode.PIM_RequireSocialLogin : LoginErrorCode.PIM_PassworkIllegal);
    }

    /// <summary>Finds the player by who he is elsewhere. If he is new there, the account on his device becomes his, or else he gets one.</summary>
    void LogInFromElsewhere(BaseConn conn, JsonValue request) => LogInFromElsewhere(conn, request, isProven: conn is TCPConn);

    /// <param name="isProven">Whether it is he for sure. On this machine there is nobody to deceive.</param>
    void LogInFromElsewhere(BaseConn conn, JsonValue request, bool isProven)
    {
        var identity = IdentityOf(request);
        var known = Accounts.Store.Find(identity);
        var own = Accounts.Store.Find(IdOf(request)) is { } account && Passwords.Fits(PasswordOf(request), account.Password) ? account : null;
        if (!identity.IsKnown)
            Refuse(conn, LoginErrorCode.PIM_AccountNameIllegal);
        else if (own != null && (own.Id == known?.Id || known == null && Accounts.Store.Bind(own.Id, identity)))
            Enter(conn, request, own with { HasIdentity = true }, PasswordOf(request));
        else if (known == null)
            Register(conn, request, identity);
        else if (!isProven)
            Refuse(conn, LoginErrorCode.PIM_PassworkIllegal); // nobody could tell whether it is he: see ChannelDesk
        else
        {
            var password = Passwords.Draw(); // the last device has to come this way too
            Accounts.Store.ChangePassword(known.Id, Passwords.Hash(password));
            Enter(conn, request, known, password);
        }
    }

    /// <summary>Only the store itself could tell whether a token is good. On this machine there is nobody to deceive.</summary>
    void LogInWithToken(BaseConn conn, JsonValue request)
    {
        if (conn is TCPConn && request[S.social_token]?.Content is string { Length: > 0 })
            LogInFromElsewhere(conn, request);
        else
            Refusals.Send(conn, Msg.SOCIAL_LOGIN_WITH_TOKEN);
    }

    /// <summary>The platform says who it is, and the rest is as for everybody who is known elsewhere.</summary>
    async void LogInWithCode(BaseConn conn, JsonValue request, string code)
    {
        var visitor = PlayerOf(conn);
        var (person, error) = await PersonBehind(conn, code);
        if (!conn.IsOpen || conn.connData != visitor)
            return; // he has left meanwhile, and somebody else may have come by the same connection
        if (person == null)
            conn.Send(Msg.SOCIAL_LOGIN_WITH_TOKEN, Nobody(error));
        else
        {
            request[S.social_pw] = person;
            Try(conn, request, (line, known) => LogInFromElsewhere(line, known, isProven: true));
        }
    }

    async void BindWithCode(Player player, string code)
    {
        if (player.conn is not { } conn)
            return;
        var id = player.Id;
        var (person, error) = await PersonBehind(conn, code);
        if (!conn.IsOpen || conn.connData != player || !player.IsLoggedIn || player.Id != id)
            return;
        if (person == null)
            conn.Send(Msg.SOCIAL_BIND, Nobody(error));
        else
            Accounts.Do(() => Accounts.Tell(player, Msg.SOCIAL_BIND, Bind(Accounts.With(id)!, new Identity(SocialType.WX, person))),
                refuse: trouble => Refusals.Send(conn, Msg.SOCIAL_BIND, trouble));
    }

    /// <summary>Without a secret for the platform, a code from this machine is as good as a name: nobody could be deceived.</summary>
    async Task<(string? Person, string Error)> PersonBehind(BaseConn conn, string code)
    {
        await Task.Yield(); // what is being done now comes to disk first
        return WeChat != null ? await WeChat.PersonOf(code) : conn is TCPConn ? (code, "") : (null, "This server can't ask WeChat.");
    }

    static JsonValue Nobody(string error) => new() { [S.state] = S.failed, [S.content] = error };

    /// <summary>Null if the request says itself who the player is.</summary>
    static string? CodeIn(JsonValue? request) =>
        request != null && IdentityOf(request) is { Type: SocialType.WX, IsKnown: false } && request[S.social_token]?.Content is string { Length: > 0 } code ? code : null;

    Reply Bind(Player player, JsonValue request)
    {
        if (CodeIn(request) is not { } code)
            return Bind(player, IdentityOf(request));
        BindWithCode(player, code);
        return Reply.Later;
    }

    Reply Bind(Player player, Identity identity)
    {
        var isBound = identity.IsKnown && Accounts.Store.Bind(player.Id, identity);
        if (isBound)
            player.MainData!.social_type = (int)identity.Type;
        return new JsonValue { [S.state] = isBound ? S.success : S.failed };
    }

    void Enter(BaseConn conn, JsonValue request, Account account, string password)
    {
        var news = new JsonValue { ["ip"] = PlaceOf(conn) };
        foreach (var column in Device)
            if (request[column] is { } value)
                news[column] = value.Content is string text ? Plain(text) : value;
        if (news[S.time_zone] is { } zone && $"{zone}" != $"{account.Data[S.time_zone]}" && !MayMove(account))
            news.Remove(S.time_zone);
        if (account.HasIdentity && IdentityOf(request) is { IsKnown: true, Type: var type })
            news[S.social_type] = (int)type;
        var player = PlayerOf(conn);
        player.Build = request[S.build_guid]?.Content as string;
        player.Version = request[S.version]?.Content is string version ? STool.VersionToInt(version) : null;
        Accounts.Enter(player, account, password, news, welcome: () =>
            conn.Send(Msg.LOGIN, new JsonValue { [S.state] = S.success, [S.content] = player.ToContent(), [S.server] = Accounts.ServerRun }));
    }

    /// <summary>Anybody may write anything here: what is no sign by itself would spoil the texts that it goes into.</summary>
    static string Plain(string text) => new([.. text.Where(sign => !char.IsControl(sign) && !char.IsSurrogate(sign)).Take(40)]);

    /// <summary>Who has just changed his time zone keeps it for now. Or else every hour could be his midnight, with new rewards.</summary>
    bool MayMove(Account account)
    {
        var now = STool.GetTimeStamp();
        if (Math.Abs(now - new Notes(account.Data[Notes.Name])[MovedAt]) < 20 * 3600)
            return false;
        Accounts.Store.Change(account.Id, new() { [Notes.Name] = new() { [MovedAt] = now } });
        return true;
    }

    /// <summary>The game waits for the answer to a login, and reads no other.</summary>
    void Try(BaseConn conn, JsonValue? request, Action<BaseConn, JsonValue> way)
    {
        try
        {
            Accounts.Do(() => way(conn, request ?? new()), refuse: error => Refusals.Send(conn, Msg.LOGIN, error));
        }
        catch (Exception error)
        {
            DLoger.LError($"{conn.Address}：登入失败：{error.Message}");
            Refusals.Send(conn, Msg.LOGIN, error);
        }
    }

    static void Refuse(BaseConn conn, LoginErrorCode code) =>
        conn.Send(Msg.LOGIN, new JsonValue { [S.state] = S.failed, [S.error_code] = (int)code, [S.content] = code.ToString() });

    static string PlaceOf(BaseConn conn) => IPEndPoint.Parse(conn.Address).Address.ToString();

    /// <summary>0 if there is none. Some games write whole numbers as 5.0 or "5": taken for a new player, such a one would lose all he has.</summary>
    static int IdOf(JsonValue request) =>
        double.TryParse($"{request[S.id]}", CultureInfo.InvariantCulture, out var id) && id is > 0 and <= int.MaxValue && id == (int)id ? (int)id : 0;

    static string PasswordOf(JsonValue request) => request[S.ppw]?.Content as string ?? "";

    static Identity IdentityOf(JsonValue request) =>
        new((SocialType)(request[S.social_type]?.Content as int? ?? 0), request[S.social_pw]?.Content as string ?? "");
}
