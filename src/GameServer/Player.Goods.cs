using System.Globalization;

namespace GameServer;

/// <content>What he is given, and what he pays with. Both go by the same words, those of the tables.</content>
public sealed partial class Player
{
    /// <summary>Hands out a reward, or what he has bought: nobody gets a tank, a shell, a box or a currency in another way.</summary>
    /// <param name="kind">
    /// "tank", "shell", "tank_component" for parts of a tank, "token" for those of a paint, "blueprint" for those of a component, "currency" or "gift_box".
    /// </param>
    /// <param name="content">Which one: the name of the tank or shell, the number of the paint or component, or the column that counts it.</param>
    /// <param name="count">Of a shell, the fragments: the shell itself comes with the first of them. 0 is nothing.</param>
    public void Give(string kind, string? content, int count = 1)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        if (count == 0)
            return;
        if (kind == S.tank)
            GiveTank((int)Enum.Parse<TankType>(content!));
        else
            SetCount(kind, content!, (int)Math.Min((long)CountOf(kind, content!) + count, int.MaxValue));
    }

    /// <summary>Takes what something costs. False, and nothing has changed, if he has less: nobody has debts.</summary>
    /// <param name="kind">As in <see cref="Give"/>, but nobody pays with a tank.</param>
    /// <param name="content">As in <see cref="Give"/>.</param>
    /// <param name="count">0 takes nothing, and is never refused.</param>
    public bool Take(string kind, string? content, int count = 1) => Take((kind, content, count));

    /// <summary>Takes a price of several things as one: all of them, or nothing.</summary>
    public bool Take(params ReadOnlySpan<(string Kind, string? Content, int Count)> price)
    {
        foreach (var (kind, content, count) in price)
        {
            ArgumentOutOfRangeException.ThrowIfNegative(count);
            if (count > 0 && CountOf(kind, content!) < count)
                return false;
        }
        foreach (var (kind, content, count) in price)
            if (count > 0)
                SetCount(kind, content!, CountOf(kind, content!) - count);
        return true;
    }

    /// <summary>The standard shell of a second weapon comes with that, be it a tank's or a component's.</summary>
    public void GiveSecondShell(TankType tank, int component)
    {
        if (CommonTool.SecondWeapon(tank, component) is { } weapon)
            FindOrAdd<ShellDataClass>((int)weapon.ToExplosionObjectType());
    }

    /// <summary>It can fire from the first day: its shells come with it. Who has it keeps it as it is.</summary>
    void GiveTank(int tank)
    {
        FindOrAdd<TankDataClass>(tank);
        FindOrAdd<ShellDataClass>((int)CommonTool.OwnShell((TankType)tank));
        GiveSecondShell((TankType)tank, component: -1);
    }

    int CountOf(string kind, string content) => kind switch
    {
        S.currency or S.gift_box => GetInt(content),
        S.shell => this.TryGetOneShellData((int)Enum.Parse<ExplosionObjectType>(content), out var shell) ? shell.shell_frag_count : 0,
        S.tank_component => this.GetTankComponents(Enum.Parse<TankType>(content)),
        S.token => CommonTool.GetPaintTokenCount(this, ToId(content)),
        S.blueprint => CommonTool.GetCpntBluePrintCount(this, ToId(content)),
        _ => throw new ArgumentException($"Nobody can have so many of a \"{kind}\"."),
    };

    void SetCount(string kind, string content, int count)
    {
        switch (kind)
        {
            case S.shell:
                FindOrAdd<ShellDataClass>((int)Enum.Parse<ExplosionObjectType>(content)).shell_frag_count = count;
                break;
            case S.tank_component:
                FindOrAdd<Tank_extraDataClass>((int)Enum.Parse<TankType>(content)).part = count;
                break;
            case S.token:
                FindOrAdd<Paint_extraDataClass>(ToId(content)).token = count;
                break;
            case S.blueprint:
                FindOrAdd<Component_extraDataClass>(ToId(content)).blueprint = count;
                break;
            default:
                Set(content, count);
                if (GetInt(content) != count)
                    throw new ArgumentException($"No player can have \"{content}\".");
                break;
        }
    }

    static int ToId(string content) => int.Parse(content, CultureInfo.InvariantCulture);
}
