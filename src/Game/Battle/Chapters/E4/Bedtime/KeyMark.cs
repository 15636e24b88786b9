/*
 * Builds a glowing key that starts out hidden until its mark is made active, then hops and swings
 * above its parent. Each late update works out its pose from the clock alone, so it keeps no
 * state.
 */
using static Game.Presentation.Paints;

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>A large key that hops above whoever wants to be wound up.</summary>
sealed class KeyMark : VComponent
{
    /// <summary>Metres above the floor, and how high it hops.</summary>
    const float Height = 4.4f, Hop = 0.35f;

    protected override void OnLateUpdate()
    {
        // The remainder is taken before the cast, which keeps the float precise however long the
        // game runs. The absolute sine below makes two hops of each round, from 4.4 to 4.75 high.
        var beat = (float)(Time.Now * 4.5 % MathF.Tau);
        Object.LocalPosition = new(0, Height + Hop * MathF.Abs(MathF.Sin(beat)), 0);
        Object.Rotation = (Camera.Main?.Object.Rotation ?? Quaternion.Identity) * Space.Turn(0, 0, 26 * MathF.Sin(beat));
    }

    /// <summary>
    /// Returns the same object twice, to nest it and to keep it.
    /// </summary>
    public static SceneObject Build(out SceneObject mark) => mark = new("wind me up", active: false) { new KeyMark(), Model.Of<KeyModel>().Stand() };

    sealed class KeyModel : Model
    {
        static readonly Paint Gold = new(0xFFC940, 0.4f, glow: 0.75f);

        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen)
        {
            pen.In(Gold).Rod(new(0, -0.62f, 0), new(0, 0.1f, 0), 0.11f);
            foreach (var side in new[] { -1, 1 })
                pen.In(Gold).Hoop(new(side * 0.33f, 0.3f, 0), Vector3.UnitZ, 0.26f, 0.1f, segments: 20);
            pen.In(Brass).Ball(new(0, 0.26f, 0), 0.13f);
        }
    }
}
