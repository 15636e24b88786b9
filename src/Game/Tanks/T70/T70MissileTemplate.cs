using Game.Combat.Missiles;

namespace Game.Tanks.T70;

[Resource("1ExplosionObjects/0CommonType/T70_Missile")]
sealed class T70MissileTemplate : Template
{
    /// <summary>Metres per second squared.</summary>
    const float Acceleration = 30;

    /// <summary>
    /// One full turn about the line of flight in 0.35 seconds. The share passes through unchanged,
    /// so the speed stays even where one round meets the next.
    /// </summary>
    static readonly Clip Whirl = new Clip("whirl") { IsEndless = true }.Turn("blades", [(0, default), (0.35f, new(0, 0, 360))], static share => share);

    protected override SceneObject Build(string name)
    {
        // The same player goes to the missile, which starts it in InitMissile, and to the parent
        // of the blades. The clip finds its part by name, so "blades" must match the piece in
        // ReaperModel.
        var whirling = new ClipPlayer { Clips = [Whirl] };
        var missile = new MissileKind(Model.Of<ReaperModel>(), () => new T70_Missile { acceleratForce = Acceleration, Whirling = whirling }).Build(name);
        missile.Part("blades").Parent!.Add(whirling);
        return missile;
    }

    sealed class ReaperModel : Model
    {
        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen)
        {
            T70Model.DrawReaper(pen.Piece("blades"));
            pen.Mark("tail", at: new(0, 0, -0.5f));
        }
    }
}
