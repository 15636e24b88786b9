namespace Game.Garage.Boxes;

/// <summary>A shut box that cannot wait: twice it hops, then it rests for a while.</summary>
sealed class Waiting : VComponent
{
    /// <summary>Seconds from hop to hop, and how many it could make before it begins anew.</summary>
    const float Beat = 0.42f;

    const int Beats = 6, Hops = 2;

    /// <summary>Metres, degrees, and the share of its height by which it is pressed down.</summary>
    const float Height = 0.2f, Tilt = 7, Squash = 0.12f;

    protected override void OnStart() => Object.FindBelow<ClipPlayer>()!.ResetToStart();

    protected override void OnUpdate()
    {
        var time = (float)(Time.RealNow / Beat % Beats);
        var way = time < Hops ? MathF.Sin(time % 1 * MathF.PI) : 0;
        var hop = Object.Children[0];
        var tall = time < Hops ? 1 + Squash * (way - 0.5f) : 1;
        hop.LocalPosition = new(0, Height * way, 0);
        hop.LocalRotation = Space.Turn(0, 0, (time < 1 ? Tilt : -Tilt) * way);
        hop.LocalScale = new(1 / MathF.Sqrt(tall), tall, 1 / MathF.Sqrt(tall));
    }
}
