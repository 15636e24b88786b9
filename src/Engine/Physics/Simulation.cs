using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>Moves all bodies of one application, step by step. It knows the scene through colliders and bodies that announce their changes.</summary>
sealed class Simulation
{
    /// <summary>The solver wants steps of at most 1/60 s, so it runs twice.</summary>
    public const float HalfStep = Time.Step / 2;

    /// <summary>Beyond this speed the solver looks for what a body would jump over, in metres per second.</summary>
    const float Fast = 8;

    [ThreadStatic] static Simulation? current;

    readonly Application application;
    readonly Dictionary<ulong, Collider> owners = [];
    readonly List<Collider> doubtfulColliders = [], runningSurfaces = [];
    readonly List<Body> doubtfulBodies = [], unweighed = [], displaced = [], moving = [], dragged = [];
    readonly ContactReports contacts;
    readonly TriggerReports triggers;
    long numbers;
    double stepTime;
    bool isWriting, isWaking;

    Simulation(Application application)
    {
        this.application = application;
        (contacts, triggers, Grip) = (new(this), new(this), new(this));
        Solver.Gravity = default; // ours can change within a step
        Solver.SolveMode = SolveMode.Deterministic;
        Solver.DynamicTree.Filter = CanEverTouch;
        Solver.BroadPhaseFilter = Grip;
        PairTable.Shrink(Solver.DynamicTree);
        Solver.PreSubStep += BeforeSolving;
        Array.Fill(Matrix, Layers.All);
        KeepApart(Layer.TankShellInit, Layer.TankShellInit);
        KeepApart(Layer.TankShellInit, Layer.TankShell);
        KeepApart(Layer.TankShell, Layer.TankShell);
        foreach (var passing in new[] { Layer.Default, Layer.Tank, Layer.TankBig, Layer.TankBigBound })
            KeepApart(Layer.ShellBound, passing);
        foreach (var passing in new[] { Layer.TankShell, Layer.TankShellInit })
            KeepApart(Layer.TankBigBound, passing);
        application.Simulating += Step;
    }

    public static Simulation Current => current is { } simulation && simulation.application == Application.Current ? simulation
        : current = new(Application.Current);

    /// <summary>How much of the time to the next step has passed, from 0 to 1: for what is drawn between the two.</summary>
    public float StepShare => Math.Clamp((float)(Time.Now - stepTime) / Time.Step, 0, 1);

    public Jitter2.World Solver { get; } = new();
    public Grip Grip { get; }
    public Queries Queries => field ??= new(this);
    public Layers[] Matrix { get; } = new Layers[32];
    public Vector3 Gravity { get; set; } = World.EarthGravity;
    public int StepNumber { get; private set; }
    public List<Body> Driven { get; } = [];
    public List<Body> Moved { get; } = [];
    public List<Body> Projectiles { get; } = [];
    public List<SmoothMotion> Smooth { get; } = [];
    public List<(Collider Collider, float Distance)> Crossed { get; } = [];

    public long NextNumber() => ++numbers;
    public Collider? FindOwner(ulong shape) => owners.GetValueOrDefault(shape);
    public void Doubt(Collider collider) => doubtfulColliders.Add(collider);
    public void Reweigh(Body body) => unweighed.Add(body);
    public void Displaced(Body body) => displaced.Add(body);
    public void Hit(TouchPoint touch) => contacts.Note(touch);
    public void Cross(Collider projectile, Collider other) => triggers.Cross(projectile, other);

    /// <summary>Tells all who look for it where a shape is now. What has hardly moved is still within its leaf of the tree.</summary>
    public void Refit(RigidBodyShape shape)
    {
        shape.UpdateWorldBoundingBox(HalfStep);
        if (!Solver.DynamicTree.Nodes[((IDynamicTreeProxy)shape).NodePtr].ExpandedBox.Contains(shape.WorldBoundingBox))
            Solver.DynamicTree.Update(shape);
    }

    /// <summary>What the answer depends on only changes when a shape joins the solver anew, so it need not be asked in each step. Fixed parts have no body.</summary>
    static bool CanEverTouch(IDynamicTreeProxy first, IDynamicTreeProxy second)
    {
        var (a, b) = (Collider.Of(first), Collider.Of(second));
        return a.BodyNow != b.BodyNow && !a.IsTrigger && !b.IsTrigger;
    }

    void KeepApart(Layer a, Layer b)
    {
        Matrix[(int)a] &= ~(Layers)b;
        Matrix[(int)b] &= ~(Layers)a;
    }

    public void Doubt(Body body)
    {
        if (isWriting && !body.IsKinematic)
            dragged.Add(body); // physics moved something above it, which must not move the body too
        else
            doubtfulBodies.Add(body);
    }

    public void Register(Collider collider)
    {
        foreach (var shape in collider.Shapes)
            owners.Add(shape.ShapeId, collider);
        if (collider.IsTrigger)
            triggers.Add(collider);
        if (collider.SurfaceVelocity != default)
            runningSurfaces.Add(collider);
    }

    public void Forget(Collider collider)
    {
        foreach (var shape in collider.Shapes)
            owners.Remove(shape.ShapeId);
        triggers.Remove(collider);
        runningSurfaces.Remove(collider);
    }

    /// <summary>Takes in what the game has changed since the last look.</summary>
    public void Settle()
    {
        while (doubtfulBodies.Count + doubtfulColliders.Count + unweighed.Count > 0)
        {
            for (var i = 0; i < doubtfulBodies.Count; i++)
                doubtfulBodies[i].Settle();
            doubtfulBodies.Clear();
            for (var i = 0; i < doubtfulColliders.Count; i++)
                doubtfulColliders[i].Settle();
            doubtfulColliders.Clear();
            for (var i = 0; i < unweighed.Count; i++)
                unweighed[i].Weigh();
            unweighed.Clear();
        }
    }

    void Step()
    {
        (StepNumber, stepTime) = (StepNumber + 1, Time.Now);
        Settle();
        foreach (var body in displaced)
            body.Land();
        displaced.Clear();
        WakeRiders();
        Solve();
        WriteBack();
        if (isWaking)
            contacts.Wake();
        isWaking = false;
        foreach (var motion in Smooth)
            motion.Note();
        contacts.Report();
        Settle();
        triggers.Report();
    }

    void Solve()
    {
        foreach (var body in Moved)
            body.StartMove();
        moving.Clear();
        for (var half = 0; half < 2; half++)
        {
            contacts.Begin(half);
            GatherMoving();
            foreach (var body in moving)
                body.Slow(half);
            foreach (var body in Driven)
                body.StartPush();
            foreach (var body in moving)
                body.NoteSpeed(Fast);
            Solver.Step(HalfStep, multiThread: false);
            Grip.Bounce();
            foreach (var body in Driven)
                body.TakeBackPush();
        }
        GatherMoving();
        foreach (var body in Driven)
            body.EndPush();
        Driven.Clear();
    }

    void GatherMoving()
    {
        var bodies = Solver.RigidBodies;
        for (var i = 0; i < bodies.ActiveCount; i++)
            if (bodies[i].Tag is Body { IsProjectile: false } body && body.MovedIn != StepNumber)
            {
                isWaking |= body.MovedIn != StepNumber - 1;
                body.MovedIn = StepNumber;
                moving.Add(body);
            }
    }

    /// <summary>The contacts of this half step are known, and the solver is about to answer them.</summary>
    void BeforeSolving(TimeStep step)
    {
        var bodies = Solver.RigidBodies;
        JVector fall = Gravity * HalfStep;
        for (var i = 0; i < bodies.ActiveCount; i++)
            if (bodies[i].Tag is Body { HasGravity: true, IsKinematic: false, IsProjectile: false } body && body.SleepsFrom != StepNumber)
                bodies[i].Data.Velocity += fall;
        foreach (ref var contact in Solver.RawData.ActiveContacts)
            if (FindOwner(contact.Key.Key1) is { } a && FindOwner(contact.Key.Key2) is { } b)
            {
                Grip.Apply(a, b, ref contact);
                contacts.Note(a, b, ref contact);
            }
    }

    void WriteBack()
    {
        isWriting = true;
        foreach (var body in Moved)
            body.EndMove();
        Moved.Clear();
        foreach (var body in moving)
            if (body.HasMoved && !(body.IsKinematic && body.Velocity == default)) // what is kinematic and stands still follows its object
                body.Follow();
        foreach (var body in Projectiles)
            body.Fly();
        for (var i = 0; i < dragged.Count; i++)
            dragged[i].Follow();
        dragged.Clear();
        isWriting = false;
    }

    void WakeRiders()
    {
        foreach (var surface in runningSurfaces)
            foreach (var contact in surface.Host.Contacts)
                (contact.Body1 == surface.Host ? contact.Body2 : contact.Body1).SetActivationState(true);
    }
}
