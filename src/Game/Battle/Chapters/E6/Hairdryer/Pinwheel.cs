using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E6;

/// <summary>Turns in the breath of a hairdryer, and hardly as long as that blows a <see cref="Headwind"/> at somebody else.</summary>
sealed class Pinwheel : Component
{
    /// <summary>Degrees in a second.</summary>
    const float Driven = 200, Becalmed = 15;

    Spring speed = new(4, 4);
    Quaternion upright;
    float turned;

    Headwind Wind => field ??= Scene.Find<Headwind>()!;
    SceneObject Wheel => field ??= Object.Part(PinwheelModel.Wheel);

    public static SceneObject Build(Vector3 at) => new("pinwheel", at: at) { new Obstacle { Size = new(4, 4, 4) }, Model.Of<PinwheelModel>().Stand(), new Pinwheel() };

    protected override void OnCreate() => upright = Wheel.LocalRotation;

    protected override void OnUpdate()
    {
        speed.Follow(Wind.IsBlowing ? Becalmed : Driven, Time.Delta);
        turned = (turned + speed.Value * Time.Delta) % 360;
        Wheel.LocalRotation = upright * Space.Turn(0, 0, turned);
    }
}
