using Game.Battlefield.Props;

namespace Game.Battle.Lessons;

/// <summary>Ends its <see cref="TeachStep"/> when the player has hit every target of the scene. Whoever does not know how is shown, at the next one.</summary>
sealed class BoardLesson : VComponent
{
    /// <summary>Seconds that somebody may think about it, before the first hint and between two hits.</summary>
    const float FirstPatience = 1.2f, Patience = 5;

    const string Bullseye = "bullseye";

    readonly List<TargetBoard> left = [];
    float wait = FirstPatience;
    int all;

    public required StepCount Banner { get; init; }

    protected override void OnEnable()
    {
        foreach (var board in Scene.FindAll(into: left))
            board.RestTime = float.PositiveInfinity; // so one sees what is still to be done
        all = left.Count;
        Banner.Show(0, all);
        TargetBoard.Fell += Count;
    }

    protected override void OnDisable() => TargetBoard.Fell -= Count;

    protected override void OnUpdate()
    {
        if (wait > 0 && (wait -= Time.Delta) <= 0 && left is [var next, ..])
            GesturesController.instance?.ShowTapGesture(next.Hinge.Find(Bullseye) ?? next.Hinge.Add(new SceneObject(Bullseye, at: new(0, 1.1f, 0))));
    }

    void Count(TargetBoard board)
    {
        if (!left.Remove(board))
            return;
        wait = Patience;
        Banner.Show(all - left.Count, all);
        GesturesController.instance?.CloseAllGesture();
        if (left.Count == 0)
            Object.Get<TeachStep>().FinishStep();
    }
}
