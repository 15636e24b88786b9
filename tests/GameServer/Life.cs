using Game.Data.Battles;
using Game.Net;
using GameServer;

namespace Tests.GameServer;

/// <summary>
/// Somebody who plays every evening, on the real game server and with the real tables. He wins his levels and half of his battles, does his tasks, saves up for
/// the next tank, and makes one after the other as good as it gets.
/// </summary>
sealed class Life
{
    const float BattleMinutes = 4;

    /// <summary>Coins that he keeps for his next tank or star.</summary>
    const int Reserve = 6000;

    /// <summary>Of his diamonds, for tanks. The others go into their steps.</summary>
    const float DiamondsForTanks = 0.5f;

    /// <summary>Minutes for each level, with the defeats before its victory.</summary>
    static readonly float[][] Levels = [[3, 3, 4, 7, 8], [3.1f, 3.6f, 4.7f, 3.1f, 4.1f], [2.4f, 3.2f, 3.2f, 4.1f, 3.3f], [2.3f, 3.7f, 3.7f, 2.8f, 3.7f]];

    static readonly (string Box, int Message)[] Boxes = [("normal_gift_box", 1330), ("battle_gift_box", 1340), ("royal_gift_box", 1350)];

    readonly BattlePlace server = new(isAtHome: true);
    readonly Random dice;
    readonly Guest guest;
    DateTimeOffset clock = new(2026, 12, 1, 18, 0, 0, TimeSpan.Zero);
    int levelsWon, lastDiamonds;
    float savings;

    public Life(int seed)
    {
        (dice, Time.Date) = (new(seed), clock);
        var luck = new Random(seed);
        Chance.Source = luck.NextDouble;
        guest = server.Place.Enter();
        Player = server.Place.Register.Online[(int)guest.Register()["id"]!.Content!];
    }

    public Player Player { get; }

    public IEnumerable<TankType> Tanks => Player.GetAllTankData().Keys.Select(static tank => (TankType)tank);

    public int Stars => Player.GetAllTankData().Values.Sum(static tank => tank.tank_level);

    /// <summary>The tank that he makes better now: the one that he has brought furthest, until it is at its end.</summary>
    TankType Main => Player.GetAllTankData().Values.Where(static tank => tank.tank_level < Config.MaxTankLevel || !CommonTool.IfTankFullUpgraded(tank))
        .OrderByDescending(static tank => tank.tank_level * 100 + tank.health + tank.armor + tank.damage + tank.inner_defence)
        .ThenByDescending(static tank => tank.tank_id)
        .Select(static tank => (TankType)tank.tank_id).FirstOrDefault(TankType.E1);

    IEnumerable<TankPropertiesTableData> Wanted(string currency) =>
        TableReader.TankPropertiesTable.Values.OrderBy(static tank => tank.unlock_amount)
            .Where(tank => tank.unlock_type == currency && CommonTool.IsInGame((TankType)tank.id) && !Player.IfHasTank((TankType)tank.id));

    public void Evening(int day, float minutes)
    {
        clock = new DateTimeOffset(2026, 12, 1, 18, 0, 0, TimeSpan.Zero).AddDays(day);
        var (end, nextSupply) = (clock.AddMinutes(minutes), clock);
        Ask(300);
        Ask(350);
        Ask(1360);
        if (CommonTool.HasTaskPermission(Player, TaskType.DailyTask))
            Ask(2800);
        while (clock < end)
        {
            if (clock >= nextSupply)
            {
                Ask(210, "false");
                nextSupply = clock.AddHours(1);
            }
            if (levelsWon < Levels.Length * 5 && (levelsWon < 5 || dice.Next(2) == 0))
                WinLevel();
            else
                Fight();
        }
        DoTasks();
        Spend();
        DoTasks(); // some are about that
        Spend();
    }

    int Has(string what) => Player.GetInt(what);

    string Ask(int message, params object[] arguments)
    {
        Time.Date = clock;
        Application.Current.Frame(1); // nobody may ask more than five times a second
        Time.Date = clock;
        return guest.Ask(message, $"{{{string.Join(',', arguments.Select(static (argument, i) => $"\"{i}\":{argument}"))}}}");
    }

    bool Does(int message, params object[] arguments) => Ask(message, arguments).StartsWith("""{"0":0""", StringComparison.Ordinal);

    bool Buys(string offer) => Does(1321, $"\"{offer}\"", 1);

    void WinLevel()
    {
        var (chapter, level) = (levelsWon / 5 + 1, levelsWon % 5);
        Assert.That(Does(1410, chapter, level), $"he may play level {chapter}.{level}");
        clock = clock.AddMinutes(Levels[chapter - 1][level]);
        Assert.That(Does(1420, chapter, level, (int)(dice.Next(2) == 0 ? LevelSign.Won : LevelSign.WonWithCube)), $"he wins level {chapter}.{level}");
        levelsWon++;
    }

    void Fight()
    {
        Time.Date = clock;
        var (tank, shell) = Choose();
        var room = server.Begin(MatchTeamType.Single, (guest, Player));
        Time.Date = clock = clock.AddMinutes(BattleMinutes);
        var hasWon = dice.Next(2) == 0;
        PVPPlayerBattleReport Line(int id, bool isWinner) => new() { id = id, result = isWinner ? 1 : -1, score = dice.Next(isWinner ? 15 : 0, isWinner ? 60 : 40) };
        var own = Line(Player.Id, hasWon);
        (own.tank_type, own.shell_type) = (tank, shell);
        own.battleStatics = new()
        {
            destroy_ai_count = dice.Next(8), cause_damage = 4000 + dice.Next(15000), get_magic_cube_count = dice.Next(4), get_hp_cube_count = dice.Next(3),
        };
        room.End(GamePlayModeType.TeamFight, [own, .. Enumerable.Range(0, 5).Select(i => Line(-10 - i, i < 2 == hasWon))]);
        room.Close();
        Ask(60);
        Ask(220);
    }

    /// <summary>What an open task asks for, if he has it.</summary>
    (TankType, ExplosionObjectType) Choose()
    {
        foreach (var task in Player.GetAllTaskData().Values.Where(static task => !task.bonus_got && task.task_param_limit > 0).OrderBy(static task => task.task_id))
        {
            var (isTank, shell) = (TableReader.TaskTable[task.task_table_id].parameter_limit == "tank_has", (ExplosionObjectType)task.task_param_limit);
            var tank = isTank ? (TankType)task.task_param_limit : Tanks.FirstOrDefault(tank => CommonTool.OwnShell(tank).ToWeaponType() == shell.ToWeaponType());
            if (Player.IfHasTank(tank))
                return (tank, isTank ? CommonTool.OwnShell(tank) : shell);
        }
        return (Main, CommonTool.OwnShell(Main));
    }

    void DoTasks()
    {
        foreach (var task in Player.GetAllTaskData().Values.Where(static task => !task.bonus_got).ToList())
            Ask(2801, task.task_id);
        Ask(2802);
        Ask(2803);
    }

    void Spend()
    {
        savings = Wanted("store").Any() ? savings + Math.Max(0, Has(S.diamond) - lastDiamonds) * DiamondsForTanks : 0;
        BuyTanks();
        OpenBoxes();
        while (Improve())
        {
        }
        SpendTheRest();
        lastDiamonds = Has(S.diamond);
    }

    void BuyTanks()
    {
        foreach (var currency in new[] { S.coin, S.cube })
            foreach (var tank in Wanted(currency).ToList())
                if (Has(currency) >= tank.unlock_amount)
                    Ask(1300, $$""" "{\"tank_type\":\"{{(TankType)tank.id}}\"}" """);
        foreach (var tank in Wanted("condition").ToList())
            Ask(910, tank.id);
        foreach (var tank in Wanted("store").ToList())
            if (Math.Min(savings, Has(S.diamond)) >= tank.unlock_amount && Buys($"{(TankType)tank.id}"))
                savings -= tank.unlock_amount;
    }

    void OpenBoxes()
    {
        foreach (var (box, message) in Boxes)
            while (Has(box) > 0 && Player.MainData!.open_box_total_times < TableReader.DefaultConfig.gift_box_daily_limit)
                Ask(message);
    }

    /// <summary>A step of his tank, or its next star. Parts that are missing for that he buys, with what the next tank leaves him.</summary>
    bool Improve()
    {
        var (main, record) = (Main, Player.GetTankData(Main));
        for (var property = TankProperty.Health; (int)property <= Config.TankPropertyCount((int)main); property++)
            if (CommonTool.CheckCanUpgradeProperty(Player, main, property) == TankErrorCode.Success
                && Has(S.diamond) - CommonTool.StepCost(Player, main, property) >= savings)
                return Does(900, (int)main, (int)property);
        if (!CommonTool.IfTankFullUpgraded(record) || record.tank_level >= Config.MaxTankLevel)
            return false;
        var missing = ValueAlgorithmCommon.GetUpgradeTankCostParts((int)main, record.tank_level) - Player.GetTankComponents(main);
        while (missing > Has(S.common_components) && (!Wanted(S.cube).Any() && Buys("common_components") || (Has(S.coin) > Reserve || !Wanted(S.coin).Any()) && Buys("parts_for_coins")))
        {
        }
        if (missing > Has(S.common_components))
            return false;
        for (; missing > 0; missing -= 100)
            Does(930, (int)main, Math.Min(missing, 100));
        return Does(920, (int)main);
    }

    /// <summary>The offers of the day, and what he has no better use for: royal boxes, and diamonds for coins when he has all tanks that these buy.</summary>
    void SpendTheRest()
    {
        foreach (var offer in TableReader.StoreItemsTable.Values.Where(CommonTool.IsOfTheDay))
            if (!CommonTool.IsSoldOut(Player, offer) && Has(offer.cost_type!) >= offer.cost_count)
                Buys(offer.item_id!);
        Ask(240);
        while (!Wanted(S.coin).Any() && Has(S.coin) > Reserve && Buys("diamonds_for_coins"))
        {
        }
        while (!Wanted("store").Any() && Wanted("royal_gift_box").Any() && Buys("royal_gift_box"))
        {
        }
        OpenBoxes();
    }
}
