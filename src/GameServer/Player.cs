using GameServer.Accounts;

namespace GameServer;

/// <summary>Somebody who is connected, and all that he has. Until he has logged in, that is nothing.</summary>
public sealed class Player : PlayerData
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

    /// <summary>Whether he has put the game aside.</summary>
    public bool IsAway { get; internal set; }

    /// <summary>How much he has asked for lately.</summary>
    internal CallLimit Calls { get; } = new();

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
        Notes = new(data[Notes.Name]);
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

    /// <summary>Takes what something costs. False, and nothing has changed, if he has less: nobody has debts.</summary>
    /// <param name="column">Where his record counts it, such as "coin".</param>
    public bool Pay(string column, int count)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(count, 1);
        if (GetInt(column) < count)
            return false;
        Set(column, GetInt(column) - count);
        return true;
    }

    /// <summary>Hands out a reward, or what he has bought: nobody gets a tank, a shell, a box or a currency in another way.</summary>
    /// <param name="kind">As in the tables: "tank", "shell", "tank_component" for parts of a tank, "currency" or "gift_box".</param>
    /// <param name="content">Which one: the name of the tank or shell, or of the column that counts it.</param>
    /// <param name="count">Of a shell, the fragments: the shell itself comes with the first of them. 0 is nothing.</param>
    public void Give(string kind, string? content, int count = 1)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        if (count == 0)
            return;
        switch (kind)
        {
            case S.tank:
                GiveTank((int)Enum.Parse<TankType>(content!));
                break;
            case S.shell:
                var shell = FindOrAdd<ShellDataClass>((int)Enum.Parse<ExplosionObjectType>(content!));
                shell.shell_frag_count = Sum(shell.shell_frag_count, count);
                break;
            case S.tank_component:
                var parts = FindOrAdd<Tank_extraDataClass>((int)Enum.Parse<TankType>(content!));
                parts.part = Sum(parts.part, count);
                break;
            case S.currency or S.gift_box:
                var sum = Sum(GetInt(content!), count);
                Set(content!, sum);
                if (GetInt(content!) != sum)
                    throw new ArgumentException($"No player can have \"{content}\".");
                break;
            default:
                throw new ArgumentException($"Nobody can be given a \"{kind}\".");
        }
    }

    /// <summary>Counts up something that he may do only so often a day. False if that is reached.</summary>
    public bool MayToday(string what, int times)
    {
        var (last, count) = ($"{what}_last", $"{what}_count");
        if (STool.IsNewDate(DateTime.UnixEpoch.AddSeconds(Notes[last]), GetInt(S.time_zone)) != DateDifState.None)
            Notes[count] = 0;
        if (Notes[count] >= times)
            return false;
        Notes[last] = STool.GetTimeStamp();
        Notes[count]++;
        return true;
    }

    public override void CloseData()
    {
        Register?.Leave(this);
        base.CloseData();
    }

    /// <summary>It can fire from the first day: its shells come with it. Who has it keeps it as it is.</summary>
    void GiveTank(int tank)
    {
        FindOrAdd<TankDataClass>(tank);
        FindOrAdd<ShellDataClass>((int)CommonTool.OwnShell((TankType)tank));
        GiveSecondShell((TankType)tank, component: -1);
    }

    /// <summary>The standard shell of a second weapon comes with that, be it a tank's or a component's.</summary>
    public void GiveSecondShell(TankType tank, int component)
    {
        if (CommonTool.SecondWeapon(tank, component) is { } weapon)
            FindOrAdd<ShellDataClass>((int)weapon.ToExplosionObjectType());
    }

    static int Sum(int had, int more) => (int)Math.Min((long)had + more, int.MaxValue);
}
