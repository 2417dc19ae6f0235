using System.Reflection;
using System.Text;

namespace Client.Tests;

/// <summary>A game past its login, with an empty document and a server whose every answer the test gives by hand.</summary>
public abstract class DocumentTest : IWire, IDisposable
{
    const string Gid = "1001";

    protected readonly Game Game = Game.Empty();
    protected readonly List<string> Logged = [];

    readonly Queue<(Transfer Transfer, TaskCompletionSource<WebAnswer> Answer)> requests = [];
    readonly List<Action> undo = [];

    protected static CoreDataModule Core => CoreDataModule.Instance;
    protected static EventModule Actions => EventModule.Instance;

    protected Action CloseDocument { get; }
    protected IEnumerable<string> OpenRequests => requests.Select(request => request.Transfer.Address.AbsolutePath);
    protected Json Request => Json.Parse(Encoding.UTF8.GetString(requests.Peek().Transfer.Body!));

    /// <summary>The keys and texts of the oldest unanswered upload.</summary>
    protected string Upload => AABB.DecodeInterweaved(Request["data"]!.Text, Gid, AABB.Secret())!["many|".Length..^"|reason".Length];

    protected DocumentTest()
    {
        Game.Stage.Web.Wire = this;
        Log.DebugEnabled = true;
        Log.Written += Note;
        ServerModule.Instance.URL = "http://server.test/";
        ServerModule.Instance.SetGid(Core.Gid = Gid);
        LoginProcessModule.Instance.State.process = LoginProcess.Finish;
        Core.SetRoot("{}");
        // These tests write where they like, and see what becomes of it.
        CloseDocument = Core.Open();
    }

    public Task<WebAnswer> Carry(Transfer transfer)
    {
        var answer = new TaskCompletionSource<WebAnswer>();
        requests.Enqueue((transfer, answer));
        return answer.Task;
    }

    public void Dispose()
    {
        Log.Written -= Note;
        undo.ForEach(step => step());
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Answer(int result = 1) => Answer(new Json { ["result"] = result });

    protected void Answer(Json reply)
    {
        // Under the test runner's context the answer would go through the thread pool and might miss the frame.
        var context = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(null);
        requests.Dequeue().Answer.SetResult(new(200, Encoding.UTF8.GetBytes(AABB.ScrambleReply(reply.ToString()))));
        SynchronizationContext.SetSynchronizationContext(context);
        Game.Frame();
    }

    /// <summary>Collects these notices from now on.</summary>
    protected static List<NoticeEnum> Hear(params NoticeEnum[] kinds)
    {
        List<NoticeEnum> heard = [];
        foreach (var kind in kinds) NoticeTool.RegisterNotice(kind, (_, _) => heard.Add(kind));
        return heard;
    }

    /// <summary>Adds a row to its table until the test ends, for shapes that the content does not have.</summary>
    protected void Lend<T>(int key, T row) where T : Row<int, T>
    {
        var table = (Table<int, T>)typeof(Row<int, T>).GetField("Table", BindingFlags.Static | BindingFlags.NonPublic)!.GetValue(null)!;
        table.Rows.Add(key, row);
        undo.Add(() => table.Rows.Remove(key));
    }

    protected static string Listed(IEnumerable<ItemObj> stacks) => string.Join(' ', stacks.Select(stack => $"{stack.ID}x{stack.Value}"));

    protected static int Red(string path) => RedModule.Instance.GetRedNum(path);

    void Note(LogLevel level, string line) => Logged.Add(line);
}
