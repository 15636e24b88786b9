using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Lasers;
using Game.Combat.Projectiles;
using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>
/// A hand mirror on a turntable. A shot of the player turns it on by an eighth, and so does a push, or his beam: then the light of torches, and of that beam, goes
/// another way. It stays so, whatever happens to him.
/// </summary>
[Resource("Props/TurningMirror")]
sealed class TurningMirror : TemplateTable<float>
{
    /// <summary>Metres. Tanks drive against something round, shots and beams meet the glass.</summary>
    const float Glass = 0.06f, Foot = 1.5f;

    static readonly Vector3 Size = new(MirrorModel.Radius * 2, MirrorModel.Radius * 2, Glass);

    /// <summary>Where it looks at first, in degrees, by how one draws it: "-", "/", "|" and "\".</summary>
    protected override IReadOnlyDictionary<string, float> Rows => new Dictionary<string, float>
    {
        ["Across"] = 0, ["Slash"] = -45, ["Along"] = 90, ["Backslash"] = 45,
    };

    protected override SceneObject Build(string name, float yaw)
    {
        var look = Model.Of<TurningMirrorModel>().Stand();
        return new(name)
        {
            new Body { IsKinematic = true },
            new("foot", layer: Layer.Bound) { new Obstacle { Size = new(Foot, Size.Y, Foot) } }, // beams do not know this layer
            new("glass", out var glass, turn: new(0, yaw, 0), layer: Layer.ShellBound, tag: "Reflector")
            {
                new BoxCollider { Size = Size, Center = new(0, Size.Y / 2, 0) },
                new Reflection(),
            },
            look,
            new("glint", out var glint, at: new(0, MirrorModel.Radius, 0)) { new Glow { Color = Color.Hex(0xFFF4D0), Radius = 0 } },
            new Bullseye { Height = MirrorModel.Radius },
            new Turntable { Glass = glass, Look = look.Part("mirror"), Glint = glint.Get<Glow>(), Yaw = yaw },
        };
    }

    /// <summary>Sends beams on as if its glass had no thickness: one goes on along the floor, through the middle of the next mirror, however many there are.</summary>
    sealed class Reflection : Component, ILaserHitHolder
    {
        /// <summary>Light that comes more from the side than that passes by; the sine of its angle.</summary>
        const float Grazing = 0.2f;

        bool isTurned;

        Turntable Table => field ??= Object.FindAbove<Turntable>()!;

        /// <summary>The beam that turns it goes on only when it stands: else it would burn whose it is.</summary>
        public void OnBurnt(SceneObject? source) => isTurned = Table.Feel(source, isBeam: true);

        public void OnLaserHitAndOut(Vector3 dir, Vector3 hitPoint, Vector3 hitNormal, out Vector3 outPoint, out Vector3 outDir)
        {
            var normal = Object.Forward;
            var share = Vector3.Dot(dir, normal);
            var passes = MathF.Abs(share) < Grazing;
            outPoint = passes ? hitPoint : hitPoint + dir * (Vector3.Dot(Object.Position - hitPoint, normal) / share);
            outDir = isTurned ? default : passes ? dir : (Vector3.Reflect(dir, normal) with { Y = 0 }).Normalised();
            isTurned = false;
        }
    }

    sealed class Turntable : Component, IContactListener
    {
        /// <summary>Degrees.</summary>
        const float Notch = 45, Lean = 16, LeanAside = 38;

        /// <summary>Seconds until it can be turned again: a salvo is one shot.</summary>
        const float Pause = 0.9f;

        /// <summary>Metres.</summary>
        const float GlintRadius = 2.4f;

        Spring yaw = new(190, 9), glint = new(60, 16);
        double readyAt;

        public required SceneObject Glass { get; init; }
        public required SceneObject Look { get; init; }
        public required Glow Glint { get; init; }

        /// <summary>Where it looks, or is about to, in degrees.</summary>
        public required float Yaw { get; set; }

        void IContactListener.OnContactBegin(in Contact contact) =>
            Feel(contact.Other.Object.Find<IShell>() is { } shell ? shell.MyDamageSource : contact.Body?.Object, isBeam: false);

        /// <summary>Somebody has hit it. What one has aimed is not undone by others.</summary>
        /// <param name="isBeam">A beam turns it once, for as long as it burns there.</param>
        /// <returns>Whether it turns just now, and he has done that.</returns>
        public bool Feel(SceneObject? who, bool isBeam)
        {
            if (!BaseCampObject.IsByPlayer(who))
                return false;
            if (Time.Now >= readyAt)
            {
                readyAt = Time.Now + Pause;
                Yaw += Notch;
                glint.Push(28);
                BattlefieldSounds.MirrorTurn.PlayAt(Object.Position);
            }
            else if (isBeam)
                readyAt = Time.Now + Pause;
            return yaw.Value != Yaw;
        }

        protected override void OnCreate()
        {
            yaw.Jump(Yaw);
            Turn();
        }

        protected override void OnFixedUpdate()
        {
            if (yaw.Value == Yaw)
                return;
            yaw.Follow(Yaw, Time.Step);
            Turn();
        }

        protected override void OnUpdate()
        {
            glint.Follow(0, Time.Delta);
            Glint.Radius = GlintRadius * Math.Max(0, glint.Value);
        }

        /// <summary>It leans back a little, so that players see its glass from above, and more where they would only see its edge. What it turns back does not notice.</summary>
        void Turn()
        {
            Glass.LocalRotation = Space.Turn(0, yaw.Value);
            var (aside, along) = MathF.SinCos(float.DegreesToRadians(yaw.Value));
            Look.LocalRotation = Space.Turn(Lean * along + LeanAside * MathF.Pow(aside, 5), yaw.Value);
        }
    }
}
