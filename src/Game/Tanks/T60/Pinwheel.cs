namespace Game.Tanks.T60;

/// <summary>Paper in the wind. It always turns a little, faster the faster it moves, and each shot whirls it round.</summary>
public sealed class Pinwheel : Component, IStaysOnModel
{
    /// <summary>Degrees per second: in still air, and for each metre per second.</summary>
    const float Breeze = 30, Wind = 150;

    /// <summary>How much of a whirl is left after a second, and how fast one is, for each degree that the hull turns, at least.</summary>
    const float Slack = 0.25f, Whirl = 30, LeastWhirl = 700;

    /// <summary>Who moves faster has been put elsewhere, in metres per second.</summary>
    const float Leap = 30;

    float speed = Breeze;
    Vector3 last;

    /// <summary>A gun has fired beside it.</summary>
    /// <param name="recoil">Degrees to the left by which that turns the hull. The wheel goes the other way.</param>
    public void Spin(float recoil) => speed += MathF.CopySign(LeastWhirl + Whirl * Math.Abs(recoil), recoil);

    protected override void OnEnable() => last = Object.Position;

    protected override void OnLateUpdate()
    {
        if (Time.Delta <= 0)
            return;
        var pace = Vector3.Distance(Object.Position, last) / Time.Delta;
        last = Object.Position;
        var wind = Breeze + Wind * (pace < Leap ? pace : 0);
        speed = float.Lerp(MathF.CopySign(wind, speed), speed, MathF.Pow(Slack, Time.Delta));
        Object.LocalRotation *= Space.Turn(0, speed * Time.Delta % 360);
    }
}
