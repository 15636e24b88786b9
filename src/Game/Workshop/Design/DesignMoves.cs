using Engine.Sounds.Making;
using Game.Workshop.Blocks;
using static Engine.Sounds.Making.Curve;

namespace Game.Workshop.Design;

/// <summary>
/// What one sees and hears of each step: things drop onto the map and clack, the higher the brighter, or hop off it with a plop. The map itself has changed at
/// once: these are copies that live for a moment.
/// </summary>
sealed class DesignMoves : VComponent
{
    /// <summary>So many of a drag are noticed, one after another; and the seconds between them.</summary>
    const int Most = 12;
    const float Gap = 0.035f;

    /// <summary>Seconds and metres of a drop.</summary>
    const float Duration = 0.13f, Height = 0.3f;

    static readonly Sound Clack = new SoundEffect("Workshop/Clack", SoundKind.Thing, 0.35f, variants: 3, make: static synth => synth
        .Strike(4600).Ring(synth.Vary(392, 0.02f), Bodies.Wood).Full()
        .Plus(synth.Thump(210, 120, 0.015f, 0.07f), 0.5f)
        .Room(0.1f, 0.1f));

    static readonly Sound Plop = new SoundEffect("Workshop/Plop", SoundKind.Thing, 0.3f, variants: 3, make: static synth => synth
        .Sine(Fall(synth.Vary(300), 720, 0.05f)).Envelope(0.004f, 0.09f)
        .Plus(synth.Strike(2400).Ring(synth.Vary(300), Bodies.Wood).Full(), 0.35f, at: 0.09f));

    float time;
    Vector3 place;

    public bool IsTaken { get; init; }

    public static void Show(CMapDesignSceneModule map, List<MapThing> built, List<MapThing> taken)
    {
        Show(map, built, isTaken: false);
        Show(map, taken, isTaken: true);
    }

    static void Show(CMapDesignSceneModule map, List<MapThing> things, bool isTaken)
    {
        var count = Math.Min(things.Count, Most);
        for (var i = 0; i < count; i++)
        {
            var thing = things[i * things.Count / count];
            map.After(i * Gap, () =>
            {
                (isTaken ? Plop : Clack).PlayAt(MapBlocks.PlaceOf(thing.Cell), count > 1 ? 0.6f : 1, PitchOf(thing.Cell.y));
                Move(map, thing, isTaken);
            });
        }
    }

    static void Move(CMapDesignSceneModule map, MapThing thing, bool isTaken)
    {
        var copy = ThingLook.Draft(thing);
        copy.LocalPosition = MapBlocks.PlaceOf(thing.Cell);
        copy.Add(new DesignMoves { IsTaken = isTaken });
        map.Object.Add(copy);
    }

    /// <summary>A step of a scale with five notes for each level.</summary>
    static float PitchOf(int level) => MathF.Pow(2, (level / 5 * 12 + new[] { 0, 2, 4, 7, 9 }[level % 5]) / 12f);

    protected override void OnStart()
    {
        place = Object.LocalPosition;
        Move(0);
    }

    protected override void OnUpdate()
    {
        Move(time = Math.Min(1, time + Time.Delta / Duration));
        if (time >= 1)
            Object.Destroy();
    }

    void Move(float share)
    {
        var up = IsTaken ? share : 1 - share * share;
        Object.LocalPosition = place + new Vector3(0, Height * up * (IsTaken ? 3 : 1), 0);
        Object.LocalScale = new(IsTaken ? 1 - 0.8f * share : 1);
    }
}
