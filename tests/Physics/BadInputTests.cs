/*
 * Checks that places and sizes which are no numbers are reported or refused before they spoil the
 * simulation. Bad values set on objects show up as a logged error that names the object and
 * component, while bad arguments to physics calls throw at once.
 */
namespace Tests.Physics;

public sealed class BadInputTests
{
    static readonly Vector3 Nowhere = new(float.NaN);

    [GameTest]
    public void What_is_put_nowhere_is_named_and_does_no_harm()
    {
        Toys.Floor();
        // This crate is the witness: after each harm, its own included, it must still rest at a
        // height of 0.5.
        var crate = Toys.Crate(new(0, 0.5f, 0));
        Frames(2);
        (string What, Action Harm)[] cases =
        [
            ("crate (Body)", () => crate.Object.Position = Nowhere),
            ("wall (BoxCollider)", () => Place(new("wall", at: Nowhere) { new BoxCollider() })),
            ("flat (BoxCollider)", () => Place(new("flat") { new BoxCollider { Size = Nowhere } })),
            ("empty (MeshCollider)", () => Place(new("empty") { new MeshCollider { Mesh = new(), IsHull = true } })),
        ];
        foreach (var (what, harm) in cases)
        {
            harm();
            // The error is looked for after these frames, not right after the harm.
            Frames(2);
            AssertError(what);
            Toys.AssertNear(crate.Object.Position, new(0, 0.5f, 0), 0.01f, what);
        }
    }

    [GameTest]
    public void Calls_refuse_what_is_no_number()
    {
        var crate = Toys.Crate(default);
        // The other arguments are valid, so the NaN alone must cause the exception.
        Action[] calls =
        [
            () => crate.Velocity = Nowhere, () => crate.Move(Nowhere), () => crate.AddForce(Nowhere), () => crate.AngularVelocity = Nowhere,
            () => World.Ray(Nowhere, Vector3.UnitX, out _), () => World.SweepSphere(default, 1, Nowhere, out _), () => World.FindInSphere(Nowhere, 1, []),
        ];
        foreach (var call in calls)
            Assert.That(call, Throws.InstanceOf<ArgumentException>());
    }
}
