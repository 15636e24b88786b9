using Game.Battle.Chapters.E3.Cats;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E8;

/// <summary>A paw comes over the edge of the table, and takes something along.</summary>
sealed class GreedyPaw : VComponent
{
    /// <summary>Seconds until it is there, for which it thinks, and until it is gone again.</summary>
    const float Reach = 1.1f, Pat = 0.5f, Retreat = 0.9f;

    /// <summary>From the paw to the wrist, in metres.</summary>
    const float Wrist = 1.2f;

    SceneObject paw = null!;
    SceneObject[] arm = [];
    Vector3 goal;

    public required SceneObject Prey { get; init; }

    public required Vector3 Shoulder { get; init; }

    /// <summary>Where the paw comes from, and takes it: seen from the shoulder.</summary>
    public required Vector3 Lair { get; init; }

    /// <param name="cat">Who sleeps on the table does not even open an eye; who is not there sits below its edge.</param>
    /// <param name="below">How far ahead that edge is, in metres.</param>
    public static GreedyPaw Of(CatFace? cat, float below, SceneObject prey) => cat == null
        ? new() { Prey = prey, Shoulder = new(3, -3, below + 4), Lair = new(0, 5, -2) }
        : new() { Prey = prey, Shoulder = cat.Object.PointToWorld(CatModel.Shoulder), Lair = new(-1.6f, 0.8f, -0.8f) };

    protected override void OnStart()
    {
        var cat = Object.Add(Model.Of<CatModel>().Stand());
        (paw, arm) = (cat.Part("paw"), [.. Enumerable.Range(0, CatModel.Joints).Select(i => cat.Part($"arm {i}"))]);
        foreach (var part in cat.Children)
            part.SetActive(part == paw || arm.Contains(part));
        goal = Prey.PointToWorld(WorriedCakeModel.Top);
        Run(Steal());
    }

    IEnumerator<Wait> Steal()
    {
        var edge = Shoulder + Lair;
        foreach (var wait in Move(edge, goal, Reach, lift: 3))
            yield return wait;
        HouseSounds.Mrrp.PlayAt(goal);
        yield return Wait.Seconds(Pat);
        var (start, from) = (Prey.Position, paw.Position);
        foreach (var wait in Move(goal, edge, Retreat, lift: 2))
        {
            Prey.Position = start + paw.Position - from;
            yield return wait;
        }
        Prey.SetActive(false);
        Object.SetActive(false);
    }

    IEnumerable<Wait> Move(Vector3 from, Vector3 to, float seconds, float lift)
    {
        for (var time = 0f; time < seconds; time += Time.Delta)
        {
            var share = Ease.Smooth(time / seconds);
            var place = Vector3.Lerp(from, to, share) + new Vector3(0, lift * 4 * share * (1 - share), 0);
            var ahead = (place - Shoulder) with { Y = 0 };
            (paw.Position, paw.Forward) = (place, ahead);
            var wrist = place + new Vector3(0, 0.8f, 0) - ahead.Normalised() * Wrist;
            var bow = (Shoulder + wrist) / 2 + new Vector3(0, 3, 0);
            CatPaws.Lay(arm, Object.PointToLocal(Shoulder), Object.PointToLocal(bow), Object.PointToLocal(wrist));
            yield return Wait.Frame;
        }
    }
}
