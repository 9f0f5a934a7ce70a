/*
 * Names the states of a reported purchase, on which TransactionObserver switches.
 */
namespace KestroGames.Varnquist.Services;

public enum StoreTransactionState { Purchasing, Purchased, Failed, Restored, Deferred, Refunded }
