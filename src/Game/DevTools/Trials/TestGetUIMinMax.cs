/*
 * Grows one box around the corners of the graphics below it, in world space, then logs it and
 * draws its diagonal for five seconds.
 */
namespace Game.DevTools.Trials;

/// <summary>Measures how much room in the world an interface takes.</summary>
sealed class TestGetUIMinMax : Component
{
    protected override void OnStart()
    {
        var room = Bounds.None;
        // Corners 0 to 3 give (0,0), (1,0), (0,1) and (1,1): remainder for x, whole quotient for
        // y.
        foreach (var graphic in Object.FindAllBelow<Graphic>())
            if (graphic.Object is UiObject { Area: var area } part)
                for (var corner = 0; corner < 4; corner++)
                    room = room.With(part.PointToWorld(new(area.At(new(corner % 2, corner / 2)), 0)));
        Log.Info($"UI Bounds -> Min: {room.Min}, Max: {room.Max}");
        Lines.Draw(room.Min, room.Max, TrialColors.Red, seconds: 5);
    }
}
