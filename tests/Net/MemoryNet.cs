namespace Tests.Net;

/// <summary>A network in memory. It can lose, delay and reorder packets, and counts the frames of the test, not the time.</summary>
public sealed class MemoryNet
{
    readonly Dictionary<int, Transport> servers = [];
    readonly Random random = new(1);
    int now, downSince;

    /// <summary>The share of unreliable packets that get lost.</summary>
    public double Loss { get; set; }

    /// <summary>How many frames a packet takes.</summary>
    public int Delay { get; set; }

    /// <summary>How many more it may take, so that the unreliable overtake each other.</summary>
    public int Jitter { get; set; }

    /// <summary>Whether nothing gets through; it comes as soon as the line is up again.</summary>
    public bool IsDown { get; set => (field, downSince) = (value, now); }

    /// <summary>Whether those who connect from now on have another version of the game.</summary>
    public bool IsOtherVersion { get; set; }

    /// <summary>The address of those who connect from now on.</summary>
    public string Host { get; set; } = "memory";

    /// <summary>How many packets everybody seems to leave without a receipt.</summary>
    public int Unconfirmed { get; set; }

    public void Step() => now++;

    /// <summary>Makes the application on this thread use it.</summary>
    public void Join() => Application.Current.Session.OpenTransport = Open;

    internal ITransport Open(ITransportListener listener) => new Transport(this, listener);

    sealed class Transport(MemoryNet net, ITransportListener listener) : ITransport
    {
        readonly PriorityQueue<Action, (int Due, int Order)> inbox = new();
        readonly List<Line> lines = [];
        int port, order;

        ulong Protocol => listener.Protocol;

        public int Listen(int wanted, bool isPublic)
        {
            for (port = wanted; !net.servers.TryAdd(port, this);)
                port++;
            return port;
        }

        public void Connect(string address, int to)
        {
            var server = net.servers.GetValueOrDefault(to);
            if (server?.Protocol == listener.Protocol && !net.IsOtherVersion)
                Line.Between(net, this, server);
            else
                Expect(net.now + net.Delay, () => listener.Closed(null, "refused", server == null ? Ending.Lost : Ending.OtherVersion));
        }

        public void Poll()
        {
            while (!net.IsDown && inbox.TryPeek(out var news, out var when) && when.Due <= net.now)
            {
                inbox.Dequeue();
                news();
            }
        }

        public void Flush() { }

        public void Dispose()
        {
            foreach (var line in lines.ToArray())
                line.Close();
            inbox.Clear();
            net.servers.Remove(port);
        }

        public void Open(Line line, int due)
        {
            lines.Add(line);
            Expect(due, () => listener.Opened(line));
        }

        public void Receive(Line line, byte[] packet, Channel channel, int due) => Expect(due, () => listener.Received(line, packet, channel));

        public void Close(Line line, int due, Ending end)
        {
            if (lines.Remove(line))
                Expect(due, () => listener.Closed(line, "closed", end));
        }

        void Expect(int due, Action news) => inbox.Enqueue(news, (due, order++));
    }

    sealed class Line(MemoryNet net, Transport owner) : ILine
    {
        Line other = null!;
        int lastDue;

        public Connection? Connection { get; set; }
        public string Host { get; } = net.Host;
        public int LongestDatagram => 1000;
        public float RoundTripTime => 2 * net.Delay * Time.Step;
        public float Silence => net.IsDown ? (net.now - net.downSince) * Time.Step : 0;
        public long BytesReceived { get; private set; }
        public int Unconfirmed => net.Unconfirmed;

        public static void Between(MemoryNet net, Transport client, Transport server)
        {
            var (here, there) = (new Line(net, client), new Line(net, server));
            (here.other, there.other) = (there, here);
            server.Open(there, there.Due(Channel.Reliable));
            client.Open(here, here.Due(Channel.Reliable));
        }

        public void Send(ReadOnlySpan<byte> packet, Channel channel)
        {
            if (channel == Channel.Unreliable && net.random.NextDouble() < net.Loss)
                return;
            other.BytesReceived += packet.Length;
            other.Owner.Receive(other, packet.ToArray(), channel, other.Due(channel));
        }

        public void Close()
        {
            owner.Close(this, net.now, Ending.Lost);
            other.Owner.Close(other, other.Due(Channel.Reliable), Ending.Goodbye);
        }

        public override string ToString() => "memory";

        Transport Owner => owner;

        /// <summary>When something comes here that is sent now. The reliable never overtake each other.</summary>
        int Due(Channel channel)
        {
            var due = net.now + net.Delay + net.random.Next(net.Jitter + 1);
            return channel == Channel.Reliable ? lastDue = Math.Max(due, lastDue) : due;
        }
    }
}
