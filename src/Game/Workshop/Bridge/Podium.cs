using Game.Battlefield.Scenery;
using Game.Presentation.Cameras;

namespace Game.Workshop.Bridge;

/// <summary>Honours who has come to the end of a run: each map gets a stamp with its time.</summary>
public sealed class Podium : VComponent
{
    /// <summary>Seconds: until the first stamp, from one to the next, how long one falls, and how long the player looks at them.</summary>
    const float Before = 0.5f, Pause = 0.55f, Fall = 0.22f, Feast = 2.2f;

    static readonly uint[] Inks = [0xC8322E, 0x2B62B8, 0x3E8A44];

    SceneObject? fields;

    /// <summary>Who plays a single map by its code misses no stamps.</summary>
    static int FieldCount => Math.Clamp(CMapCenter.CurrentSAMapDic?.Count ?? CardModel.Fields, 1, CardModel.Fields);

    /// <summary>What the player reads: it faces him.</summary>
    public required SceneObject Card { get; init; }

    /// <summary>All that faces him.</summary>
    public required SceneObject Honours { get; init; }

    /// <summary>Nobody hides behind the card.</summary>
    public required Collider Stop { get; init; }

    /// <param name="times">Seconds for each map, in their order.</param>
    /// <returns>It runs until he has seen them.</returns>
    public Routine Honour(IEnumerable<float> times) => Run(Stamp([.. times.Take(CardModel.Fields)]));

    /// <summary>Whoever comes from the far side of the drum would drive into the card: there it hangs over the near one.</summary>
    protected override void OnEnable()
    {
        Honours.Rotation = Stop.Object.Rotation = Quaternion.Identity;
        Stop.IsEnabled = Object.Right.Z > -0.5f;
        Card.LocalPosition = Stop.IsEnabled ? CardModel.Standing : CardModel.Hanging;
        fields.Alive()?.Destroy();
        fields = Card.Add(new SceneObject("fields") { new ModelView { Shape = CardModel.DrawFields(FieldCount), CastsShadow = false } });
    }

    IEnumerator<Wait> Stamp(float[] times)
    {
        Template.Make("Props/Fireworks");
        yield return Wait.Seconds(Before);
        for (var i = 0; i < times.Length; i++)
        {
            var stamp = Card.Add(new SceneObject("stamp", at: CardModel.PlaceOf(i, times.Length), turn: new(0, 0, 9 - i * 7))
            {
                new ModelView { Shape = Print(times[i], Inks[i % Inks.Length]), CastsShadow = false },
            });
            for (var t = 0f; t < 1; t += Time.Delta / Fall)
            {
                (stamp.LocalScale, stamp.LocalPosition) = (new(3 - 2 * t * t), CardModel.PlaceOf(i, times.Length) - new Vector3(0, 0, 3 * (1 - t * t)));
                yield return Wait.Frame;
            }
            (stamp.LocalScale, stamp.LocalPosition) = (Vector3.One, CardModel.PlaceOf(i, times.Length));
            BridgeSounds.Stamp.PlayAt(stamp.Position);
            CameraController.instance?.ShakeCamera();
            yield return Wait.Seconds(Pause);
        }
        yield return Wait.Seconds(Feast);
    }

    static Mesh Print(float seconds, uint ink)
    {
        var pen = new Pen(detail: 0).In(new Paint(ink, 0));
        for (var i = 0; i < 40; i++)
            foreach (var (radius, width) in new[] { (0.94f, 0.07f), (0.8f, 0.03f) })
                pen.At(default, turn: new(0, 0, i * 9)).Box(radius, 0, 0, width, radius * 0.17f, 0.01f, 0);
        var whole = (int)seconds;
        pen.At(0, 0, -0.01f).Write($"{whole / 60}:{whole % 60:00}", height: 0.4f, stroke: 0.085f);
        return pen.ToMesh();
    }
}
