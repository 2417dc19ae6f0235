// The stage and the modules are one to a process, so tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
