/*
 * Turns overlaps between triggers and other colliders into enter, stay and exit calls on their
 * listeners. Report queries the solver's tree around the shapes of each trigger, and Note stamps
 * every pair found inside with the step number. Pairs left without a fresh stamp are then taken
 * for exits. News is gathered first, sorted and only then told, so listeners run when the search
 * is over. Cross puts its finds into the same news, which wait for the next Report.
 */
using System.Runtime.InteropServices;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;

namespace Engine.Physics;

/// <summary>Looks who is inside the triggers after each step, also while all sleep, and tells both sides.</summary>
sealed class TriggerReports(Simulation simulation)
{
    /// <summary>
    /// Step is the last one in which the pair was noted; the tickets are those both colliders had
    /// then, so a changed ticket shows that the old visit no longer counts.
    /// </summary>
    record struct Visit(int Step, long TriggerTicket, long VisitorTicket);

    readonly List<Collider> triggers = [];
    readonly Dictionary<(Collider Trigger, Collider Visitor), Visit> visits = [];
    readonly List<IDynamicTreeProxy> near = [];
    readonly List<(Hook What, Collider Trigger, Collider Visitor)> news = [];

    public void Add(Collider trigger) => triggers.Add(trigger);
    public void Remove(Collider trigger) => triggers.Remove(trigger);

    public void Report()
    {
        foreach (var trigger in triggers)
            foreach (var shape in trigger.Shapes)
                Look(trigger, shape);
        // Has to follow all the looking: a pair not yet stamped in this step would count as gone.
        FindExits();
        // Ordering by collider numbers keeps the order of calls independent of how the tree and
        // the dictionary list things.
        news.Sort(static (x, y) => x.Trigger != y.Trigger ? x.Trigger.Number.CompareTo(y.Trigger.Number)
            : x.Visitor != y.Visitor ? x.Visitor.Number.CompareTo(y.Visitor.Number) : x.What.CompareTo(y.What));
        foreach (var (what, trigger, visitor) in news)
        {
            Tell(what, trigger, visitor);
            Tell(what, visitor, trigger);
        }
        news.Clear();
    }

    /// <summary>Notes that a projectile has come through something, one of them being a trigger.</summary>
    public void Cross(Collider projectile, Collider other)
    {
        if (other.IsTrigger && CanVisit(other, projectile))
            Note(other, projectile);
        else if (projectile.IsTrigger && CanVisit(projectile, other))
            Note(projectile, other);
    }

    void Note(Collider trigger, Collider visitor)
    {
        // The reference points into the dictionary, so nothing may be added to visits before it is
        // written below.
        ref var visit = ref CollectionsMarshal.GetValueRefOrAddDefault(visits, (trigger, visitor), out var isKnown);
        // A pair can be found through several shapes, or by Cross as well, but makes news once a
        // step.
        if (isKnown && visit.Step == simulation.StepNumber)
            return;
        var now = new Visit(simulation.StepNumber, trigger.Ticket, visitor.Ticket);
        // Only the tickets are compared, as the step is made equal. A visit with tickets 3 and 5
        // goes on as a stay while they are 3 and 5; with 3 and 6 it is a new enter.
        news.Add((isKnown && visit == now with { Step = visit.Step } ? Hook.TriggerStay : Hook.TriggerEnter, trigger, visitor));
        visit = now;
    }

    void Look(Collider trigger, RigidBodyShape shape)
    {
        simulation.Solver.DynamicTree.Query(near, shape.WorldBoundingBox);
        foreach (var proxy in near)
        {
            var visitor = Collider.Of(proxy);
            if (CanVisit(trigger, visitor) && IsInside(trigger, shape, visitor, (RigidBodyShape)proxy))
                Note(trigger, visitor);
        }
        near.Clear();
    }

    /// <summary>Fixed parts of the scene do not visit each other; of two triggers the older one looks.</summary>
    static bool CanVisit(Collider trigger, Collider visitor) => trigger != visitor && (trigger.BodyNow != null || visitor.BodyNow != null)
        && trigger.BodyNow != visitor.BodyNow && (!visitor.IsTrigger || trigger.Number < visitor.Number) && trigger.Meets(visitor);

    bool IsInside(Collider trigger, RigidBodyShape shape, Collider visitor, RigidBodyShape other)
    {
        // For a resting pair the last answer stands without a narrow test: in step 10, if neither
        // has moved since step 8, it is inside only if noted in step 9.
        if (HasRested(trigger) && HasRested(visitor))
            return visits.TryGetValue((trigger, visitor), out var visit) && visit.Step == simulation.StepNumber - 1;
        return NarrowPhase.Overlap(shape, other, trigger.Host.Data.Orientation, visitor.Host.Data.Orientation,
            trigger.Host.Data.Position, visitor.Host.Data.Position);
    }

    /// <summary>Where nothing moves, all is as it was.</summary>
    bool HasRested(Collider collider) => collider.MovedIn < simulation.StepNumber - 1 && (collider.BodyNow?.MovedIn ?? 0) < simulation.StepNumber - 1;

    void FindExits()
    {
        foreach (var ((trigger, visitor), visit) in visits)
        {
            if (visit.Step == simulation.StepNumber)
                continue;
            visits.Remove((trigger, visitor)); // allowed while one goes through
            // If either collider is no longer present or has another ticket, the visit is dropped
            // without an exit call.
            if (trigger.Ticket == visit.TriggerTicket && visitor.Ticket == visit.VisitorTicket && trigger.IsPresent && visitor.IsPresent)
                news.Add((Hook.TriggerExit, trigger, visitor));
        }
    }

    static void Tell(Hook what, Collider own, Collider other)
    {
        // The try is inside the loop, so a listener that throws does not keep the others from
        // being told.
        foreach (var component in new Audience(own, other, what))
            try
            {
                var listener = (ITriggerListener)component;
                switch (what)
                {
                    case Hook.TriggerEnter: listener.OnTriggerEnter(other); break;
                    case Hook.TriggerStay: listener.OnTriggerStay(other); break;
                    case Hook.TriggerExit: listener.OnTriggerExit(other); break;
                }
            }
            catch (Exception error)
            {
                component.Complain($"On{what}", error);
            }
    }
}
