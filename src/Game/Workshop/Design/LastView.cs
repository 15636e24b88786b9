using Game.Presentation.Cameras;
using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>Who comes back to a map, from a test drive say, looks at it as he did when he left, and has the same thing in hand.</summary>
sealed class LastView : VComponent
{
    /// <summary>Metres around the middle of the view in which a map is not overlooked.</summary>
    const float Seen = 9;

    [ThreadStatic] static (int Map, string InHand, int? Floor, Vector3 Place, Vector3 Distance, Vector3 Turn)? last;

    public required CMapDesign_UIController Screen { get; init; }

    /// <summary>What the camera looks at.</summary>
    public required SceneObject Target { get; init; }

    SceneObject Distance => Target.Get<SwipePinchController>().distanceTrans;

    protected override void OnStart()
    {
        if (last is not { } view || view.Map != CMapCenter.CurrentDesignMapID)
        {
            FindMap();
            return;
        }
        Screen.TakeInHand(view.InHand);
        (Screen.Map.Floor, Target.LocalPosition, Distance.LocalPosition) = (view.Floor, view.Place, view.Distance);
        CameraController.instance?.RootTrans?.LocalDegrees = view.Turn;
    }

    /// <summary>One that lies at the back of the mat does not look as if it was lost.</summary>
    void FindMap()
    {
        var places = Screen.Map.targetRoot.Blocks!.All.Select(static block => MapBlocks.PlaceOf(block.Cell)).ToArray();
        if (places.Length > 0 && places.Min(place => Vector3.Distance(place, Target.LocalPosition)) > Seen)
            Target.LocalPosition = places.Aggregate(Vector3.Add) / places.Length;
    }

    protected override void OnLateUpdate() =>
        last = (CMapCenter.CurrentDesignMapID, Screen.Map.Current_IDWithRot, Screen.Map.Floor, Target.LocalPosition, Distance.LocalPosition,
            CameraController.instance?.RootTrans?.LocalDegrees ?? default);
}
