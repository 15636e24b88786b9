using System.Runtime.InteropServices;
using Jitter2.Dynamics;

namespace Engine.Physics;

/// <summary>Compares who touches whom with the steps before, and tells both sides.</summary>
sealed class ContactReports(Simulation simulation)
{
    /// <summary>While a fast body lands, its contacts come and go: they end when they are missing for so many steps.</summary>
    const int Patience = 3;

    /// <param name="Half">The half step in which it was first seen; only its points count.</param>
    record struct Pair(int Step, int Half, long TicketA, long TicketB, bool IsNew);

    readonly Dictionary<(Collider A, Collider B), Pair> pairs = [], resting = [];
    readonly List<TouchPoint> touches = [];
    readonly List<(Collider A, Collider B)> gone = [];
    int half;

    public void Begin(int half) => this.half = half;

    public void Note(Collider a, Collider b, ref ContactData contact)
    {
        if ((contact.UsageMask & 15) == 0 || !Open(a, b))
            return;
        var sign = a.Number < b.Number ? 1 : -1;
        if (sign < 0)
            (a, b) = (b, a);
        var relative = (b.BodyNow?.VelocityBefore ?? default) - (a.BodyNow?.VelocityBefore ?? default);
        var origin = contact.Body1.Data.Position;
        for (var i = 0; i < 4; i++)
            if ((contact.UsageMask >> i & 1) != 0)
            {
                ref var point = ref Grip.Point(ref contact, i);
                touches.Add(new(a, b, origin + point.RelativePosition1, point.Normal * -sign, relative));
            }
    }

    /// <summary>Takes in a hit that the solver does not know of.</summary>
    public void Note(TouchPoint touch)
    {
        if (Open(touch.A, touch.B))
            touches.Add(touch.A.Number < touch.B.Number ? touch : new(touch.B, touch.A, touch.Point, -touch.Normal, -touch.RelativeVelocity));
    }

    /// <summary>The game hears of everything here, when the solver is done, so it may destroy what it wants.</summary>
    public void Report()
    {
        touches.Sort(TouchPoint.Order);
        var all = CollectionsMarshal.AsSpan(touches);
        for (int start = 0, end = 0; start < all.Length; start = end)
        {
            while (end < all.Length && all[end].Pair == all[start].Pair)
                end++;
            var (a, b) = (all[start].A, all[start].B);
            var isNew = pairs[(a, b)].IsNew;
            Tell(a, b, new(all[start..end], isFlipped: false), isNew);
            Tell(b, a, new(all[start..end], isFlipped: true), isNew);
        }
        touches.Clear();
        ReportEnds();
    }

    /// <summary>Whether points of a pair count now.</summary>
    bool Open(Collider a, Collider b)
    {
        if (a.Number > b.Number)
            (a, b) = (b, a);
        ref var pair = ref CollectionsMarshal.GetValueRefOrAddDefault(pairs, (a, b), out var isKnown);
        if (!isKnown)
            isKnown = resting.Remove((a, b), out pair);
        if (pair.Step == simulation.StepNumber)
            return pair.Half == half;
        pair = new(simulation.StepNumber, half, a.Ticket, b.Ticket, IsNew: !isKnown || pair.TicketA != a.Ticket || pair.TicketB != b.Ticket);
        return true;
    }

    void ReportEnds()
    {
        foreach (var (who, pair) in pairs)
        {
            var isThere = IsThere(who, pair);
            if (isThere && simulation.StepNumber - pair.Step < Patience)
                continue;
            pairs.Remove(who); // allowed while one goes through
            if (isThere && !HasMoved(who))
                resting.Add(who, pair);
            else if (isThere)
                gone.Add(who);
        }
        gone.Sort(static (x, y) => x.A.Number != y.A.Number ? x.A.Number.CompareTo(y.A.Number) : x.B.Number.CompareTo(y.B.Number));
        foreach (var (a, b) in gone)
        {
            TellEnd(a, b);
            TellEnd(b, a);
        }
        gone.Clear();
    }

    /// <summary>Some who slept have been woken: if they still touch, the solver says so again.</summary>
    public void Wake()
    {
        foreach (var (who, pair) in resting)
            if (HasMoved(who) || !IsThere(who, pair))
            {
                resting.Remove(who);
                pairs.Add(who, pair with { Step = simulation.StepNumber - 1 });
            }
    }

    static bool IsThere((Collider A, Collider B) who, in Pair pair) =>
        who.A.Ticket == pair.TicketA && who.B.Ticket == pair.TicketB && who.A.IsPresent && who.B.IsPresent;

    bool HasMoved((Collider A, Collider B) who) => who.A.BodyNow?.MovedIn == simulation.StepNumber || who.B.BodyNow?.MovedIn == simulation.StepNumber;

    static void Tell(Collider own, Collider other, in Contact contact, bool isNew)
    {
        var what = isNew ? Hook.ContactBegin : Hook.ContactStay;
        foreach (var component in new Audience(own, other, what))
            try
            {
                var listener = (IContactListener)component;
                if (isNew)
                    listener.OnContactBegin(contact);
                else
                    listener.OnContactStay(contact);
            }
            catch (Exception error)
            {
                component.Complain($"On{what}", error);
            }
    }

    static void TellEnd(Collider own, Collider other)
    {
        foreach (var component in new Audience(own, other, Hook.ContactEnd))
            try
            {
                ((IContactListener)component).OnContactEnd(other);
            }
            catch (Exception error)
            {
                component.Complain("OnContactEnd", error);
            }
    }
}
