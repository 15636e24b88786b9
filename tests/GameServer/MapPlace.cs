using Game.Data.Workshop;
using GameServer.Desks;
using Player = GameServer.Player;

namespace Tests.GameServer;

/// <summary>A game server with people who build maps.</summary>
sealed class MapPlace
{
    /// <summary>As little as a map for one player can be.</summary>
    public const string Corridor = "SinglePlay\nE####X";

    DateTimeOffset clock = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);

    public MapPlace(Place? place = null) => (Place, Time.Date) = (place ?? new(), clock);

    public Place Place { get; }

    /// <summary>Lets so many seconds pass. The server hears nobody who asks too often in one of them.</summary>
    public void Pass(double seconds)
    {
        Application.Current.Frame(1);
        Time.Date = clock = clock.AddSeconds(seconds);
    }

    /// <summary>Somebody who may build and has money.</summary>
    /// <param name="weight">How much his word counts about maps of others.</param>
    public (Guest Guest, Player Player) Enter(int weight = 0)
    {
        var guest = Place.Enter();
        var player = Place.Register.Online[guest.Register()["id"]!.To<int>()];
        Place.Register.Do(() =>
        {
            var grown = Place.Register.With(player.Id)!;
            (grown.MainData!.exp, grown.MainData.coin) = (10_000_000, 5000);
            if (weight > 0)
                Place.Get<ReviewDesk>().Trust(grown, weight);
        });
        return (guest, player);
    }

    public static string Ask(Guest guest, int message, params JsonValue[] arguments)
    {
        var body = new JsonValue();
        foreach (var (i, argument) in arguments.Index())
            body[$"{i}"] = argument.IsObject || argument.IsArray ? argument.ToJson() : argument;
        return guest.Ask(message, body.ToJson());
    }

    /// <summary>A number in an answer.</summary>
    public static int Code(string answer, int place = 0) => JsonValue.Parse(answer)[$"{place}"]!.To<int>();

    /// <summary>A text in an answer, as it is.</summary>
    public static string Text(string answer, int place = 0) => JsonValue.Parse(answer)[$"{place}"]!.ToString();

    public static string MapOf(int id, string drawing = Corridor) => (MapDrawing.Read(drawing).data with { mapID = id }).ToJson();

    /// <summary>Somebody builds a map, names it and brings it to the server.</summary>
    /// <returns>Its number.</returns>
    public int Build((Guest Guest, Player Player) maker, string drawing = Corridor, string title = "Mine")
    {
        Pass(1);
        Ask(maker.Guest, 2200, (int)MapDrawing.Read(drawing).data.mode);
        var id = maker.Player.GetAllCmap_infoData().Keys.Max();
        Ask(maker.Guest, 2206, id, new JsonValue { ["map_title"] = title });
        Assert.That(Code(Ask(maker.Guest, 2207, id, MapOf(id, drawing))), Is.Zero);
        return id;
    }

    /// <summary>Builds a map that then waits for reviewers, or is public if there are none.</summary>
    /// <inheritdoc cref="Build"/>
    public int HandIn((Guest Guest, Player Player) maker, string drawing = Corridor, string title = "Mine")
    {
        var id = Build(maker, drawing, title);
        Assert.That(Ask(maker.Guest, 2208, id, 0), Is.EqualTo($$"""{"0":0,"1":{{id}},"2":0,"3":""}"""));
        return id;
    }

    /// <summary>A reviewer takes the next map that waits for him.</summary>
    /// <returns>The answer to his verdict.</returns>
    public int Judge(Guest reviewer, int score, int difficulty = 0, string note = "")
    {
        Pass(1);
        return Judge(reviewer, Code(Ask(reviewer, 2231)), score, difficulty, note);
    }

    public static int Judge(Guest reviewer, int review, int score, int difficulty = 0, string note = "") =>
        Code(Ask(reviewer, 2232, review, new JsonValue { ["score"] = score, ["difficulty"] = difficulty, ["extraInfo"] = note }));

    public static CMapBattleResponse Play(Guest guest, string code) => JsonValue.Parse(Ask(guest, 2260, code)).To<CMapBattleResponse>();

    /// <summary>Somebody plays a map for half a minute, and his game tells how it went.</summary>
    /// <returns>The answer to that.</returns>
    public int Run(Guest guest, int map, bool passed = true, bool favo = false, float seconds = 30)
    {
        Play(guest, CMapCommon.MapCode_IntToCode(map));
        Pass(60);
        return Tell(guest, map, passed, favo, seconds);
    }

    public static int Tell(Guest guest, int map, bool passed = true, bool favo = false, float seconds = 30) =>
        Code(Ask(guest, 2261, JsonValue.From(
            new CMapBattleTotalReport { dicMaps = { [map] = new() { passed = passed, finishTime = seconds, favo = favo } } })));
}
