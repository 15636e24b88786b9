namespace Game.Tanks.Kit;

/// <summary>A tank is startled: its headlights jump out of its face, and go back. Below each of the two there is one.</summary>
public sealed class WideEyes : Component
{
    /// <summary>Seconds until they are as large as they get, until they go back, and until they are as they were.</summary>
    const float Jump = 0.2f, Stay = 0.75f, End = 0.95f;

    /// <summary>How many times as large they are then.</summary>
    const float Largest = 2;

    double start;

    /// <summary>Metres.</summary>
    public required float Radius { get; init; }

    /// <param name="tank">Somebody, with its model below him.</param>
    public static void On(SceneObject tank)
    {
        if (tank.FindPart("hull") is not { } face || face.Find<ModelView>()?.Shape is not ModelPiece { Model: TankModel { Hull: { Mood: not null } hull } })
            return;
        foreach (var side in new[] { 1, -1 })
            face.Add(new SceneObject("startled eye", at: hull.EyePlace * new Vector3(side, 1, 1), turn: Hull.EyeTurn, scale: new(hull.EyeRadius))
            {
                Model.Of<WideEyeModel>().Stand(),
                new WideEyes { Radius = hull.EyeRadius },
            });
    }

    protected override void OnStart() => start = Time.Now;

    protected override void OnLateUpdate()
    {
        var age = (float)(Time.Now - start);
        Object.LocalScale = new(Radius * float.Lerp(1, Largest, Ease.Spring(Math.Min(1, age / Jump)) * (1 - Ease.Between(Stay, End, age))));
        if (age > End)
            Object.Destroy();
    }
}
