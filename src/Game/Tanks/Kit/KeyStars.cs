using Game.Combat;
using Game.Combat.Paints;

namespace Game.Tanks.Kit;

/// <summary>
/// Brass stars on a tank's key, one for each level that its player has brought it: all can see what he has made of it. It lies beside the body; of a tank
/// that is only looked at, somebody else knows how many there are.
/// </summary>
public sealed class KeyStars : Component, IStaysOnModel
{
    /// <summary>Degrees between two, and how far they are from the key's middle, in metres.</summary>
    const float Step = 62, Reach = 0.25f;

    /// <summary>How much larger a new one is when it comes.</summary>
    const float Growth = 3.5f;

    static readonly Vector3 Middle = new(0, 0, -0.22f);

    readonly List<SceneObject> stars = [];
    Spring arrival = new(420, 17);

    public int Count => stars.Count;

    /// <param name="isNew">Whether one sees the last of them come.</param>
    public void Show(int count, bool isNew = false)
    {
        if (count == Count || Object.FindPart("key") is not { } key)
            return;
        for (; stars.Count > count; stars.RemoveAt(stars.Count - 1))
            stars[^1].Destroy();
        while (stars.Count < count)
            stars.Add(key.Add(Model.Of<KeyStarModel>().Stand()));
        for (var i = 0; i < count; i++)
        {
            var turn = Space.Turn(0, (i - (count - 1) / 2f) * Step);
            (stars[i].LocalPosition, stars[i].LocalRotation) = (Middle + Vector3.Transform(new(0, 0, -Reach), turn), turn);
        }
        Object.Find<HealthColor>()?.AddMeshRenderers([.. stars.Select(static star => star.Get<ModelView>())]); // bushes hide them too
        if (isNew)
            arrival.Jump(1);
    }

    protected override void OnStart()
    {
        if (Object.Find<BaseCampObject>() is { } tank)
            Show(tank.tankBattleData.tankOrigionLevel);
    }

    protected override void OnUpdate()
    {
        if (arrival.Value == 0 || Count == 0)
            return;
        arrival.Follow(0, Time.RealDelta);
        stars[^1].LocalScale = new(1 + MathF.Max(arrival.Value, -0.06f) * Growth);
    }
}
