using Game.Presentation.Cameras;
using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>Moves the view over the map by keys and the middle button. It lies beside the <see cref="SwipePinchController"/>, which hears fingers and the wheel.</summary>
public sealed class DesignCamera : VComponent
{
    /// <summary>Pixels that the keys move the map in a second.</summary>
    const float Pace = 900;

    /// <summary>Degrees: how steeply one looks down from near, and how much more from so many metres away.</summary>
    const float Near = 42, Steeper = 23, Close = 10, Far = 50;

    /// <summary>Share of the way to another height in a second.</summary>
    const float Climb = 6;

    /// <summary>Metres by which what he builds there may grow before a resting view follows it: else his next click would meet another cell.</summary>
    const float Slack = 2 * CMapCommon.RECT_HEIGHT;

    Vector2 pointer, place;
    float height;

    public required SceneObject Distance { get; init; }

    /// <summary>
    /// The floor on which one builds, or how high most stands around the middle of the view: nobody looks into blocks from within, and the view keeps still while he
    /// sets a few.
    /// </summary>
    float HeightBelow()
    {
        if (CMapDesignSceneModule.Instance is not { } map)
            return 0;
        var middle = MapBlocks.CellAt(Object.LocalPosition with { Y = 0 });
        var around = new CellRange(new(-1, 0, -1), new(1, 0, 1)).Cells.Select(step => map.HeightOf(CellWalk.Clamp(middle + step))).Order();
        return (map.Floor ?? around.ElementAt(4)) * CMapCommon.RECT_HEIGHT;
    }

    protected override void OnUpdate()
    {
        var isCommand = GameKeys.IsHeld(Key.Control);
        if (!isCommand && GameKeys.WasPressed(Key.Q))
            CameraController.instance?.ViewTurnLeft90();
        if (!isCommand && GameKeys.WasPressed(Key.E))
            CameraController.instance?.ViewTurnRight90();
        var pull = GameKeys.IsHeld(Key.MouseMiddle) ? InputDevices.Pointer - pointer : default;
        if (!isCommand)
            pull -= Steering.Stick * Pace * Time.RealDelta;
        pointer = InputDevices.Pointer;
        if (pull != default && FirstStep.Place == null) // who tries these keys to drive must not lose the gap from sight
            Object.Get<SwipePinchController>().Drag(pull);
        Follow();
        Object.LocalPosition = Object.LocalPosition with { Y = float.Lerp(Object.LocalPosition.Y, height, Math.Min(1, Climb * Time.RealDelta)) };
        Distance.Parent!.LocalDegrees = new(Near + Steeper * Math.Clamp((-Distance.LocalPosition.Z - Close) / (Far - Close), 0, 1), 0, 0);
    }

    void Follow()
    {
        var (now, here) = (HeightBelow(), Object.LocalPosition.XZ_To_Vector2());
        if (here != place || CMapDesignSceneModule.Instance?.Floor != null || Math.Abs(now - height) > Slack)
            height = now;
        place = here;
    }
}
