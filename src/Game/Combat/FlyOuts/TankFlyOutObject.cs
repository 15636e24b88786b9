namespace Game.Combat.FlyOuts;

/// <summary>A part of a tank that leaves its mount, glides somewhere, and comes home.</summary>
public sealed class TankFlyOutObject : VComponent
{
    GoToPosition goToPos = null!;
    GoToRotationHorizontal goToRot = null!;
    ModelView[] ctrlMeshes = [];
    SceneObject originTran = null!;

    /// <summary>Unfolds it on the way out, and folds it on the way back.</summary>
    public AnimationCtrl? aniCtrl { get; init; }

    /// <param name="duration">Seconds.</param>
    public void FlyOut(Vector3 targetPos, float duration)
    {
        originTran.FindAbove<BaseTankBody>()!.TakeOff(Object);
        goToPos.GoTo(targetPos, duration);
        goToRot.RotateTo(Quaternion.Identity, duration);
        aniCtrl?.PlayForward();
    }

    /// <param name="finishAction">Called when it is on its mount again.</param>
    /// <inheritdoc cref="FlyOut"/>
    public void FlyBack(Action finishAction, float duration)
    {
        aniCtrl?.PlayBack();
        goToRot.RotateTo(originTran, duration);
        goToPos.GoTo(originTran, duration, () =>
        {
            Land();
            finishAction();
        });
    }

    public void ShowMesh(bool show)
    {
        foreach (var mesh in ctrlMeshes)
            mesh.IsEnabled = show;
    }

    void Land()
    {
        Object.SetParent(originTran);
        (Object.LocalPosition, Object.LocalRotation) = (default, Quaternion.Identity);
    }

    protected override void OnStart()
    {
        originTran = Object.Parent!;
        ctrlMeshes = [.. Object.FindAllBelow<ModelView>()];
        (goToPos, goToRot) = (Object.Add(new GoToPosition()), Object.Add(new GoToRotationHorizontal()));
    }
}
