/*
 * Lays a ribbon along a curve from the left of the table, past the player, to the cake. Build
 * samples the curve into points shared by the model and the component, so length i spans points i
 * and i + 1. OnStart hides the lengths; OnUpdate shows them in turn behind a moving roll, then
 * disables the component.
 */
namespace Game.Battle.Chapters.E8;

/// <summary>While a level counts down, a ribbon unrolls past the player, and into the gap of the cake.</summary>
sealed class Ribbon : Component
{
    /// <summary>Metres: of each of its lengths, and in a second.</summary>
    const float Length = 0.8f, Pace = 15;

    /// <summary>Seconds until it begins.</summary>
    const float Pause = 0.5f;

    SceneObject[] lengths = [];
    float time;

    public required Vector3[] Way { get; init; }
    public required SceneObject Look { get; init; }

    /// <param name="edge">Where the left edge of the table is.</param>
    public static SceneObject Build(Vector3 player, Vector3 cake, float edge)
    {
        const float Plate = 0.11f, Bow = 7.5f; // metres to the left of the player
        var (from, to) = (new Vector3(edge + 5, 0, player.Z + 0.5f), cake - new Vector3(0, 0, 1.2f));
        Vector3[] corners = [from, player + new Vector3(-4, 0, 6), to with { Z = Math.Min(player.Z - 4, cake.Z - 10) }, to];
        var way = new List<Vector3> { from };
        // Fine steps keep a point only once it is 0.8 m from the last, so the lengths come out
        // nearly equal and the pace even.
        for (var part = 0f; part < 1; part += 0.002f)
            if (Vector3.Distance(Between(corners, part), way[^1]) >= Length)
                way.Add(Between(corners, part) with { Y = Vector3.Distance(Between(corners, part), cake) < CakeModel.PlateRadius + 1 ? Plate : 0 });
        // FindIndex gives -1 if no point lies that far right; the minimum of 2 covers this too.
        var bow = Math.Max(2, way.FindIndex(place => place.X > player.X - Bow));
        return new("ribbon") { new SceneObject("look", out var look) { new RibbonModel([.. way], bow).Stand() }, new Ribbon { Way = [.. way], Look = look } };
    }

    static Vector3 Between(Vector3[] corners, float part) =>
        corners.Length == 1 ? corners[0] : Vector3.Lerp(Between(corners[..^1], part), Between(corners[1..], part), part);

    protected override void OnStart()
    {
        lengths = [.. Enumerable.Range(0, Way.Length - 1).Select(i => Look.Part($"length {i}"))];
        foreach (var length in lengths)
            length.SetActive(false);
    }

    protected override void OnUpdate()
    {
        time += Time.Delta;
        // At 1.34 s this is 0.84 * 15 / 0.8 = 15.75: lengths 0 to 14 show, and the roll is three
        // quarters along length 15.
        var at = Math.Max(0, time - Pause) * Pace / Length;
        var (last, roll) = ((int)Math.Min(at, lengths.Length), Look.Part("roll"));
        for (var i = 0; i < last; i++)
            lengths[i].SetActive(true);
        if (last == lengths.Length)
        {
            roll.SetActive(false);
            IsEnabled = false;
            return;
        }
        var (size, along) = (1 - 0.75f * at / lengths.Length, Way[last + 1] - Way[last]);
        // The roll is drawn with a radius of 0.5 m, so raising its centre by 0.5 * size keeps it
        // resting on the table as it shrinks towards a quarter.
        roll.Position = Look.Position + Way[last] + along * (at - last) + new Vector3(0, 0.5f * size, 0);
        roll.Rotation = Space.Look(along) * Space.Turn(at * 60, 0);
        roll.LocalScale = new(1, size, size);
    }
}
