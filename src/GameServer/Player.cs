using GameServer.Accounts;

namespace GameServer;

/// <summary>Somebody who is connected, and all that he has. Until he has logged in, that is nothing.</summary>
public sealed partial class Player : PlayerData
{
    /// <summary>The texts that make up a player's data, his own first.</summary>
    static readonly string[] Parts = [.. new PlayerData().ToContent().Members.Keys];

    public bool IsLoggedIn => playerData != null;

    public int Id => GetInt(S.id);

    public Notes Notes { get; internal set; } = new(null);

    /// <summary>Who has to know when he goes.</summary>
    internal AccountRegister? Register { get; set; }

    /// <summary>Whether he knows that he is no longer logged in. Nobody then asks him to come back.</summary>
    internal bool HasLeft { get; set; }

    /// <summary>That of his game, as <see cref="STool.VersionToInt"/> counts; null if it has not said.</summary>
    internal int? Version { get; set; }

    /// <summary>What his game is built from: see <see cref="Application.Build"/>. Null if it has not said.</summary>
    internal string? Build { get; set; }

    /// <summary>
    /// Since when he can have been in a level: he was let in then. Until that happens it is his login before this one, as his line may have broken meanwhile.
    /// </summary>
    internal DateTime PlaysSince { get; set; }

    /// <summary>Whether he has put the game aside.</summary>
    public bool IsAway { get; internal set; }

    /// <summary>Whether he fights with others: nobody can ask him to come now.</summary>
    public bool IsInBattle { get; internal set; }

    /// <summary>Whether he has got tables since he has come. They are long, and a stranger could have them sent all the time.</summary>
    internal bool HasTables { get; set; }

    /// <summary>How much he has asked for lately.</summary>
    internal CallLimit Calls { get; } = new();

    /// <summary>Whether what costs nothing brings him more: he has the supply card, or comes from the store that has adverts, and has seen one.</summary>
    public bool EarnsMore(bool hasSeenAdvert) => MainData!.remove_ad || hasSeenAdvert && MainData.social_type == (int)SocialType.Garden233;

    /// <summary>Makes him what his account says. What he has changed since then is forgotten.</summary>
    /// <param name="password">What he logs in with, unless he knows it already: the account does not.</param>
    internal void Read(Account account, string? password = null)
    {
        var data = account.Data;
        (data[S.id], data[S.ppw]) = (account.Id, password ?? GetString(S.ppw));
        var content = new JsonValue();
        foreach (var part in Parts)
            content[part] = data[part]?.ToJson() ?? "{}";
        content[Parts[0]] = data.ToJson();
        InitByJsonString(content);
        (Notes, IsDayNews) = (new(data[Notes.Name]), false);
        MainData!.reg_days = STool.RegistrationDays(MainData.register_date, MainData.time_zone);
        StartSync();
    }

    /// <summary>As <see cref="PlayerData.TakeChanges"/>, with his notes.</summary>
    internal PlayerChanges TakeAllChanges()
    {
        var changes = TakeChanges();
        if (Notes.TakeChanges() is { } notes)
            changes.Stored[Notes.Name] = notes;
        return changes;
    }

    public override void CloseData()
    {
        Register?.Leave(this);
        base.CloseData();
    }
}
