/*
 * Builds a tower of discs whose hits are counted by one Fragile at its foot, and Pile turns those
 * hits into movement. Struck makes the tower sway; Broken takes the lowest disc out of the list
 * and hands it to its own Disc component, which moves it from then on. The discs still in the list
 * are kinematic, and Pile places them anew in each fixed step from their index, the sway and the
 * gap below them. The trigger box shrinks along with the list.
 */
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Driving;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;

namespace Game.Battlefield.Stacks;

/// <summary>
/// Discs on top of each other, with room for somebody on the highest. Two hits knock out the lowest, which flies the way of the shot; the others
/// hang in the air for a moment, and drop. It stays as it is when the player comes back.
/// </summary>
[Resource("Props/DiscStack")]
sealed class DiscStack : Template
{
    /// <summary>How high it is at first, in metres.</summary>
    public static float Height => DiscModel.Count * DiscModel.Height;

    static Vector3 Size => new(2 * DiscModel.RadiusOf(0), Height, 2 * DiscModel.RadiusOf(0));

    protected override SceneObject Build(string name)
    {
        // Made first, since they are needed twice: as children of the new object, and in Pile's
        // own list, from which knocked out discs are removed.
        Disc[] discs = [.. Enumerable.Range(0, DiscModel.Count).Select(MakeDisc)];
        return new(name)
        {
            new Fragile { Hits = 2, HeedsPlayersOnly = true }.As(out var foot),
            new("target", layer: Layer.IgnoreRays) { new BoxCollider { Center = new(0, Height / 2, 0), Size = Size, IsTrigger = true }.As(out var target) },
            new Bullseye { Height = DiscModel.Height / 2, IsSpent = () => !target.IsEnabled },
            new("ground") { new Obstacle { Size = Size, IsThere = false }.As(out var ground) },
            new Pile { Discs = [.. discs], Foot = foot, Target = target, Ground = ground },
            from disc in discs select disc.Body.Object,
        };
    }

    static Disc MakeDisc(int number)
    {
        var thing = new SceneObject("disc", at: new(0, number * DiscModel.Height, 0))
        {
            new Body { IsKinematic = true, IsTurnLocked = true, Mass = 14 }.As(out var body),
            new MeshCollider { IsHull = true, Mesh = Outline(DiscModel.RadiusOf(number)), Friction = 0.3f },
            new("look") { new SmoothMotion(), new("disc", out var turning) { new DiscModel(number).Stand() } },
        };
        return thing.Add(new Disc { Body = body, Look = turning, Radius = DiscModel.RadiusOf(number) });
    }

    /// <summary>
    /// Two rings of 20 corners, 40 points without triangles, as the collider only needs their hull.
    /// The lower ring is at 0.01, which leaves a centimetre to the disc below.
    /// </summary>
    static Mesh Outline(float radius)
    {
        const int Corners = 20;
        return new Mesh().Set([.. from i in Enumerable.Range(0, Corners) let turn = MathF.SinCos(MathF.Tau * i / Corners) from height in new[] { 0.01f, DiscModel.Height }
            select new Vertex { Position = new(turn.Cos * radius, height, turn.Sin * radius) }], []);
    }

    sealed class Pile : Component
    {
        /// <summary>Seconds for which the others hang in the air, and until the lowest is out of their way.</summary>
        const float Hang = 0.26f, Leaving = 0.4f;

        /// <summary>How hard a hit lets it sway, in metres per second, and how much farther the top sways than the foot.</summary>
        const float Knock = 1.5f, Lean = 0.45f;

        Spring swayX = new(170, 5), swayZ = new(170, 5);
        /// <summary>
        /// The gap under the lowest disc still in the list, in metres, and the speed at which it
        /// closes.
        /// </summary>
        float height, falling;
        double hangsUntil;

        /// <summary>
        /// From the bottom up: the index gives a disc its height and its share of the sway.
        /// </summary>
        public required List<Disc> Discs { get; init; }
        public required Fragile Foot { get; init; }

        /// <summary>Where shots hit it.</summary>
        public required BoxCollider Target { get; init; }

        /// <summary>What drivers go round.</summary>
        public required Obstacle Ground { get; init; }

        protected override void OnEnable()
        {
            Foot.Struck += Sway;
            Foot.Broken += KnockOut;
        }

        protected override void OnDisable()
        {
            Foot.Struck -= Sway;
            Foot.Broken -= KnockOut;
        }

        protected override void OnFixedUpdate()
        {
            if (Discs.Count == 0)
                return;
            swayX.Follow(0, Time.Step);
            swayZ.Follow(0, Time.Step);
            if (height > 0 && Time.Now > hangsUntil)
            {
                falling += World.EarthGravity.Length() * Time.Step;
                height -= falling * Time.Step;
                if (height <= 0)
                    Land();
            }
            // The lowest has index 0 and does not sway; the third moves by 0.9 of the springs'
            // value.
            for (var i = 0; i < Discs.Count; i++)
                Discs[i].Body.MoveTo(Object.PointToWorld(new Vector3(swayX.Value, 0, swayZ.Value) * (i * Lean) + new Vector3(0, height + i * DiscModel.Height, 0)));
        }

        void Sway()
        {
            swayX.Push(Foot.Blow.X * Knock);
            swayZ.Push(Foot.Blow.Z * Knock);
            BattlefieldSounds.Knock.PlayAt(Object.Position);
        }

        void KnockOut()
        {
            if (Discs is not [var lowest, ..])
                return;
            // All indices drop by one while the gap grows by one disc, so nothing jumps: the
            // second disc was at 0.6 + 0 and is now at 0 + 0.6. A further knock before they land
            // adds to the gap.
            Discs.RemoveAt(0);
            Foot.Restore();
            (height, falling, hangsUntil) = (height + DiscModel.Height, 0, Time.Now + Hang);
            // Kept as an array, so that the same pairs collide again later, even if the list has
            // changed by then.
            Body[] above = [.. Discs.Select(static disc => disc.Body), .. BaseLifeObject.LifeObjectsPool.Where(IsAbove).Select(static life => life.RigidBody!)];
            // Must come before the disc is let go, or it would push against whatever rests on it.
            foreach (var body in above)
                lowest.Body.Ignore(body);
            After(Leaving, () => Array.ForEach(above, body => lowest.Body.Ignore(body, ignore: false)));
            lowest.KnockOut(Foot.Blow);
            HouseSounds.Clack.PlayAt(Object.Position);
            // Half as much off the centre keeps the bottom on the ground: 3 m around 1.5 becomes
            // 2.4 m around 1.2.
            Target.Size -= new Vector3(0, DiscModel.Height, 0);
            Target.Center -= new Vector3(0, DiscModel.Height / 2, 0);
            if (Discs.Count > 0)
                return;
            Target.IsEnabled = false;
            Ground.Vanish();
        }

        /// <summary>
        /// Higher than 0.3 m above the foot and within the lowest disc's radius of 2.85 m, with no
        /// upper limit.
        /// </summary>
        bool IsAbove(BaseLifeObject life) => life.Object.Position - Object.Position is { Y: > DiscModel.Height / 2 } way && way.XZ_To_Vector2().Length() < DiscModel.RadiusOf(0);

        void Land()
        {
            (height, falling) = (0, 0);
            BattlefieldSounds.Knock.PlayAt(Object.Position, pitch: 0.7f);
            CameraController.instance.Alive()?.ShakeCamera();
            for (var i = 0; i < 6; i++)
                Template.Make("Effects/Dust", at: Object.Position + Vector3.Transform(new(0, 0, DiscModel.RadiusOf(1)), Space.Turn(0, i * 60)));
        }
    }
}
