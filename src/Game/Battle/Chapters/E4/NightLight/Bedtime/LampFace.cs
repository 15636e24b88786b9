using Game.Ai;
using Game.Battle.Levels;
using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>Lets the night light be somebody: it blinks, looks round for the player, trembles before enemies, jumps when it is hit, and dreams.</summary>
sealed class LampFace : VComponent
{
    /// <summary>Seconds: of a blink, from one to the next at most, and from one look at the player to the next.</summary>
    const float Blink = 0.13f, LongestStare = 6, Glance = 4.2f;

    /// <summary>Degrees per second of the key, and what is left of the light when the spring has run down.</summary>
    const float KeyTurn = 200, Ember = 0.1f, Slumber = 0.85f;

    /// <summary>How brightly it lights the floor, and how far its halo on the floor reaches, in metres.</summary>
    const float Strength = 5.5f, HaloRadius = 7;

    /// <summary>How far it looks past those who play at most, and how far it hangs its head, usually and when its spring has run down: in degrees.</summary>
    const float MostAside = 22, Bow = 8, Droop = 25;

    /// <summary>Where its head is: so far from the foot of its cart towards those who play, and up in the picture, in metres.</summary>
    static readonly (float Near, float Above) AboveCloud = (3.6f, 2), OnPillow = (1.3f, 3.3f);

    /// <summary>How fast it turns its head, as a share in each second.</summary>
    const float Eagerness = 8;

    Spring squash = new(170, 9), cap = new(70, 5), gaze = new(50, 11), light = new(30, 9), hop = new(140, 12);
    Quaternion facing = Space.Turn(0, 180);
    Vector3 neck;
    double nextBlink, jumpAt;
    float keyAngle, wheelAngle, yaw;

    public required NightLamp Life { get; init; }

    /// <summary>What is seen of it.</summary>
    public required SceneObject Look { get; init; }

    public required PointLight Light { get; init; }
    public required Decal Halo { get; init; }
    public required SoundSource Music { get; init; }

    /// <summary>Seen while it has to be wound up.</summary>
    public required SceneObject Mark { get; init; }

    SceneObject Head => field ??= Look.Part("head");
    SceneObject Cap => field ??= Look.Part("cap");
    SceneObject Key => field ??= Look.Part("key");
    SceneObject[] Eyes => field ??= [Look.Part("left eye"), Look.Part("right eye")];
    SceneObject[] Wheels => field ??= [.. new[] { "wheel -1 -1", "wheel 1 -1", "wheel -1 1", "wheel 1 1" }.Select(name => Look.Part(name))];

    bool IsAwake => Life.Mood is LampMood.Rolling or LampMood.Waiting;

    protected override void OnEnable()
    {
        Life.Bumped += Flinch;
        Life.Wound += WakeUp;
    }

    protected override void OnDisable()
    {
        Life.Bumped -= Flinch;
        Life.Wound -= WakeUp;
    }

    protected override void OnUpdate()
    {
        var speed = Life.RigidBody is { IsKinematic: false } body ? (body.Velocity with { Y = 0 }).Length() : 0;
        Sing(speed);
        if (!Screen.IsWatched)
            return;
        Mark.SetActive(Life.Mood == LampMood.RunDown);
        var frightener = IsAwake ? Frightener() : null;
        Turn(speed, frightener);
        OpenEyes(isAfraid: frightener != null);
        Shine(isAfraid: frightener != null);
    }

    /// <summary>The tune goes on as long as it rolls, and slower the less the spring has left.</summary>
    void Sing(float speed)
    {
        var isSinging = IsAwake && speed > 0.4f;
        if (isSinging && !Music.IsPlaying)
            Music.Play();
        else if (!isSinging && Music.IsPlaying)
            Music.Pause();
        Music.Pitch = 0.6f + 0.4f * Life.HPPercent;
    }

    void Turn(float speed, BaseLifeObject? frightener)
    {
        yaw = Approach(yaw, YawOf(Life.Heading), 320 * Time.Delta);
        squash.Follow(0, Time.Delta);
        hop.Follow(0, Time.Delta);
        var tremble = frightener != null ? 0.02f * MathF.Sin((float)(Time.Now * 70 % MathF.Tau)) : 0;
        var bob = 0.03f * Math.Min(1, speed) * MathF.Sin((float)(Time.Now * 9 % MathF.Tau));
        if (Life.Mood != LampMood.Asleep)
            (Look.LocalPosition, Look.LocalRotation) = (new(tremble, Math.Max(0, hop.Value), 0), Space.Turn(0, yaw));
        var flat = Math.Clamp(squash.Value, -0.3f, 0.3f) + bob;
        Look.LocalScale = new(1 - flat / 2, 1 + flat, 1 - flat / 2);
        gaze.Follow(GazeFor(frightener), Time.Delta);
        Face();
        cap.Follow(-gaze.Value * 0.6f + squash.Value * 60, Time.Delta);
        Cap.LocalRotation = Space.Turn(WindUpLampModel.Lean, cap.Value * 0.6f, cap.Value * 0.3f);
        keyAngle += IsAwake ? KeyTurn * Time.Delta * (0.25f + speed / 2) : 0;
        Key.LocalRotation = Space.Turn(0, 0, keyAngle % 360);
        wheelAngle += float.RadiansToDegrees(speed * Time.Delta / (WindUpLampModel.WheelRadius * WindUpLampModel.Large));
        foreach (var wheel in Wheels)
            wheel.LocalRotation = Space.Turn(wheelAngle % 360, 0);
    }

    /// <summary>Wherever it is, players see its face, with its cap up.</summary>
    void Face()
    {
        if (Camera.Main?.Object is not { } view)
            return;
        var way = (view.Position - Look.Position).Normalised();
        var (near, above) = Life.Mood == LampMood.Asleep ? OnPillow : AboveCloud;
        var (place, turn) = (way * near + view.Up * above, Space.Look(way, view.Up));
        var share = Math.Min(1, Eagerness * Time.Delta);
        (neck, facing) = (Vector3.Lerp(neck, place, share), Quaternion.Slerp(facing, turn, share));
        (Head.Position, Head.Rotation) = (Look.Position + neck, facing * Space.Turn((Life.Mood == LampMood.RunDown ? Droop : Bow) - WindUpLampModel.Lean, gaze.Value));
    }

    /// <summary>By how many degrees it looks past those who play here: towards whom it fears, to the player if it waits for him, and now and then to see whether he still comes.</summary>
    float GazeFor(BaseLifeObject? frightener)
    {
        if (!IsAwake)
            return 0;
        var isLooking = Life.Mood == LampMood.Waiting && !Life.IsMoving || Time.Now % Glance < 1.1;
        var whom = frightener ?? (isLooking ? BaseCampObject.localCampObject as BaseLifeObject : null);
        return whom == null ? 0 : Math.Clamp(Difference(180, YawOf(whom.Object.Position - Object.Position)), -MostAside, MostAside);
    }

    void OpenEyes(bool isAfraid)
    {
        if (Time.Now > nextBlink + Blink)
            nextBlink = Time.Now + Chance.Between(2, LongestStare);
        var isShut = !IsAwake || Time.Now > nextBlink || Time.Now < jumpAt + 0.35;
        foreach (var eye in Eyes)
            eye.LocalScale = isShut ? new(1.1f, 0.14f, 1) : isAfraid ? new(1.3f, 1.35f, 1) : Vector3.One;
    }

    void Shine(bool isAfraid)
    {
        light.Follow(Life.Mood switch { LampMood.RunDown => Ember, LampMood.Asleep => Slumber, _ => 1 }, Time.Delta);
        var flicker = isAfraid ? 0.88f + 0.12f * MathF.Sin((float)(Time.Now * 23 % MathF.Tau)) : 1;
        Light.Strength = Strength * light.Value * flicker;
        Halo.Size = new(2 * HaloRadius * Math.Max(0, light.Value) * flicker);
        foreach (var view in Look.FindAllBelow<ModelView>())
            view.Color = Color.White * (0.35f + 0.65f * Math.Clamp(light.Value, 0, 1));
    }

    void Flinch()
    {
        jumpAt = Time.Now;
        squash.Push(-5);
        hop.Push(4.5f);
        light.Push(-7);
        BattlefieldSounds.Squeak.PlayAt(Object.Position, pitch: 1.5f);
    }

    void WakeUp()
    {
        squash.Push(5);
        hop.Push(6);
        light.Push(9);
    }

    /// <summary>Whoever means it.</summary>
    BaseLifeObject? Frightener() => GameOverDetector.Instance?.Enemies.FirstOrDefault(enemy => enemy.Object.Find<BTTankController>()?.target == Life);

    static float YawOf(Vector3 way) => float.RadiansToDegrees(MathF.Atan2(way.X, way.Z));

    static float Difference(float from, float to) => MathF.IEEERemainder(to - from, 360);

    static float Approach(float from, float to, float most) => from + Math.Clamp(Difference(from, to), -most, most);
}
