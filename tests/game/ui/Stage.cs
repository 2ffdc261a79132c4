/// <summary>A window with one canvas, for the small parts that screens and props are made of.</summary>
public sealed class Stage : IDisposable
{
    private readonly GroundFloor _ground = new(bind: game =>
    {
        new UIElementGroupsInstaller(Content.Interface.ScreenOrder.Groups).Install(game);
        new UIRootInstaller(new("UIRoot", static root => root.Add(new UIRoot()))).Install(game);
        new UIChainServiceInstaller().Install(game);
        game.Bind<FaderFactory>();
    });

    public Stage()
    {
        World.Input.Size = new(1920, 1080);
        Get<UIRoot>().Initialize();
        Get<IUIChainService>().Initialize();
        Canvas = Test.Put(new Rectangle(), new Canvas());
    }

    public TestWorld Test => _ground.Test;

    public World World => _ground.World;

    public SceneObject Canvas { get; }

    /// <summary>It goes on for ever, ten particles a second.</summary>
    public static ParticleEmitter Fountain(bool playsAtOnce = true) => new(new()
    {
        Rate = 10, Loops = true, PlaysAtOnce = playsAtOnce, Speed = new(1), Size = new(1), Lifetime = new(5),
    });

    /// <summary>A figure that stands, bows for two seconds when it is told to, or waves on its trigger.</summary>
    public static Animator Figure()
    {
        MotionState[] states = [State("Idle", 1, loops: true), State("Bow", 2, loops: false), State("Wave", 1, loops: false)];
        MotionStep[] steps = [new(null, "Wave", static animator => animator.Take(new("Wave")), 0)];
        return new(new OneBone(), new MotionLayer("Base", states, steps));

        static MotionState State(string name, float seconds, bool loops) => new(name, new Clip(name, seconds, loops, static (pose, time) => pose[0] = time));
    }

    public T Get<T>() where T : class => _ground.Get<T>();

    /// <summary>A box of 200 by 100 in the middle of the window.</summary>
    public SceneObject Put(params Component[] components) => Canvas.Add(Tree.Box().Size(200, 100).With(components));

    public void Run(float seconds) => Test.Run(seconds);

    /// <summary>The most that a value reaches while so much time passes.</summary>
    public float Peak(Func<float> value, float seconds)
    {
        var peak = float.MinValue;
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            Test.Step();
            peak = Math.Max(peak, value());
        }
        return peak;
    }

    public void Point(InputKind kind, Vector2? at = null)
    {
        Test.Step();
        World.Input.Feed(new(kind, at ?? World.Input.Size / 2));
        Test.Step();
    }

    public void Click(SceneObject one)
    {
        one.Rectangle.Rebuild();
        var middle = one.Rectangle.OnWindow.Middle;
        Point(InputKind.PointerDown, middle);
        Point(InputKind.PointerUp, middle);
    }

    /// <summary>Destroys it in the middle of whatever it does. Nothing of that may go on.</summary>
    public void AssertEndsWith(SceneObject one)
    {
        one.Destroy();
        Test.Step(3);
        Assert.Equal(0, World.Tweens.Count);
    }

    public void Dispose() => _ground.Dispose();
}
